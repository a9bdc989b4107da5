/*
 * Shows the rows of the aunties' list and of the blacklist with made-up people, and opens the
 * dialogs that change a status. Both lists draw the same `rows`, which vary one very full record.
 * A section is either a component to draw or a group of functions to call by name.
 */
import { showToast } from '#/common/navigation/toast'
import { AuntieListItem, BannedAuntieListItem } from '#/domains/aunties/auntie-list-item'
import { setAuntieUrgentStatus } from '#/domains/people/set-urgent-status'
import type { Auntie } from '#/models/aunties/auntie'
import { AuntieStatus, UrgentStatus } from '#/models/values/statuses'
import { setAuntieStatus } from '#/routes/aunties/resume/set-auntie-status'

/**
 * Long values in nearly every field, to show how a row copes when space is short.
 */
const long: Auntie = {
  unicode: 'Y1',
  name: '欧阳春燕阿依古丽',
  age: 48.7,
  cardProvinceName: '新疆维吾尔自治区',
  experience: 12.5,
  jobs: ['月嫂', '育儿嫂', '住家保姆', '养老护理', '钟点工'],
  introduce: '勤劳踏实，干净利索，会做川菜和面点，有耐心，带过双胞胎，客户评价很好',
  staffName: '渝中总店王建国店长',
  status: AuntieStatus.parse(1),
  urgent: UrgentStatus.urgent,
  createTime: new Date(2026, 0, 3),
  updateTime: new Date(2026, 4, 21, 12, 3, 4),
  blackReason:
    '未经客户同意擅自离岗，并且多次与客户发生争执，造成了很坏的影响，经协商无效后列入黑名单',
}

/**
 * In order: everything filled in, no status or urgency, only the two fields of 王芳, then one row
 * for each status. Those last rows share a name, so the keys below need the status as well.
 */
const rows: Auntie[] = [
  long,
  { ...long, name: '李秀英', jobs: ['月嫂'], urgent: undefined, status: undefined },
  { unicode: 'Y2', name: '王芳' },
  ...AuntieStatus.values.map((status, place) => ({
    ...long,
    name: '张桂兰',
    cardProvinceName: '四川',
    status,
    urgent: [...UrgentStatus.values, UrgentStatus.complaint][place],
  })),
]

export const sections = {
  阿姨状态: {
    修改状态: () => setAuntieStatus(long),
    // A copy with another status, so `long` stays as it is for the other sections.
    移出黑名单: () => setAuntieStatus({ ...long, status: AuntieStatus.banned }, '移出黑名单'),
    修改紧急状态: () => setAuntieUrgentStatus(long),
  },
  // Only the second row shows its creation time. The first five leave `isPicked` undefined; from
  // there on it alternates, true at place 5 and false at 6.
  阿姨列表行: () => (
    <div className="divide-y divide-line bg-card *:p-2">
      {rows.map((auntie, place) => (
        <div key={`${auntie.status?.name} ${auntie.name}`}>
          <AuntieListItem
            auntie={auntie}
            showCreateTime={place === 1}
            isPicked={place > 4 ? place % 2 > 0 : undefined}
            onPressed={() => showToast(`${auntie.name}`)}
          />
        </div>
      ))}
    </div>
  ),
  黑名单行: () => (
    <div className="divide-y divide-line bg-card *:p-2">
      {rows.map(auntie => (
        <div key={`${auntie.status?.name} ${auntie.name}`}>
          <BannedAuntieListItem
            auntie={auntie}
            onAuntiePressed={() => showToast(`${auntie.name}`)}
            onPressed={() => showToast('黑名单记录')}
          />
        </div>
      ))}
    </div>
  ),
}
