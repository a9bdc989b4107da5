import { smsApi } from '#/api/sms-api'
import { moment2 } from '#/base/dates/relative-dates'
import { usePagedList } from '#/common/loading/use-paged-list'
import { pushPage } from '#/common/navigation/navigator'
import { Card } from '#/widgets/frame/card'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { SmsDetailsView } from './sms-details-view'

export function SmsListView() {
  const campaigns = usePagedList({
    load: ({ page, limit }) => smsApi.smsList({ page, limit }),
    keyOf: ({ smsid }) => smsid,
    on: ['sms'],
  })
  return (
    <PagedListView list={campaigns} gap={8}>
      {({ smsid, smsinfo, typeid, sumnum = 0, succesnum = 0, createtime }) => (
        <Card onPressed={() => pushPage(<SmsDetailsView smsid={smsid} />)}>
          <span className="flex justify-between gap-2 border-line border-b pb-2">
            <span>添加时间：{moment2(createtime) ?? '--'}</span>
            <span className="shrink-0">
              成功：<span className="text-success">{succesnum}</span>条
            </span>
          </span>
          <span className="flex items-center gap-2 py-2">
            <span className="flex-1 truncate text-base">{smsinfo}</span>
            <RowArrow />
          </span>
          <span className="text-hint">
            发送给：{sumnum}名{typeid === 0 ? '客户' : '阿姨'}
          </span>
        </Card>
      )}
    </PagedListView>
  )
}
