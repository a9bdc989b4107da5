/*
 * Composes an agency's notice board from fixed texts and from notices that point to its own
 * records. The first customers, aunties, order and customer comment supply the pointers, and a
 * notice whose record is missing is dropped. The two kinds are then interleaved, and the place in
 * that mixed list alone decides a notice's age, number, expiry and whether it has been read.
 */
import { companyCollection } from '../../base/memory'
import { day, hour, midnight, officeTimeAgo } from '../../base/time'
import { aunties } from '../aunties/aunties'
import { comments, commentTypes } from '../aunties/comments'
import { customers } from '../customers/customers'
import { saleOrders } from '../orders/sale-orders'
import { staffOf } from './staff'

export type Notice = {
  id: number
  title: string
  /** HTML */
  content: string
  truename: string
  /** 1 in force, 0 expired. */
  status: number
  /** 0 for a plain notice, else what `relationid` names. */
  type: number
  /**
   * Holds a code, an order number or a comment's id written as text, depending on `type`; empty
   * for a plain notice.
   */
  relationid: string
  endtime: number
  createtime: number
  /** When each member of staff read it, by code. */
  views: Record<string, number>
}

/**
 * Title and HTML body, newest first. The welcome must stay last, because an agency without
 * customers gets just the last entry.
 */
const plain = [
  [
    '关于规范上户流程的通知',
    '<p>自下周起，所有阿姨上户前须完成以下三项：</p><ol><li>核对身份证和健康证；</li><li>签订三方合同；</li><li>上户当天回访客户。</li></ol><p>请各门店遵照执行。</p>',
  ],
  [
    '本月优秀员工名单',
    '<p>恭喜以下同事获得本月“优秀员工”：</p><p><b>陈志远、林晓燕</b></p><p>感谢大家的付出！</p>',
  ],
  [
    '系统升级说明',
    '<p>今晚 23:00 至 24:00 系统升级，期间可能短暂无法使用。</p><img src="/files/icons/hammer-and-wrench.svg" alt="" width="48" onload="document.title=\'脚本已执行\'"><script>document.title="脚本已执行"</script>',
  ],
  ['月嫂中级培训班开始报名', '<p>本期共 30 个名额，培训时间为七天，结业颁发证书。</p>'],
  ['夏季空调清洗活动方案', '<p>活动期间空调清洗第二台<b>半价</b>，请向老客户推荐。</p>'],
  ['关于客户资料保密的提醒', '<p>请勿将客户电话和地址发送到任何外部群聊。</p>'],
  ['门店安全检查安排', '<p>本周五下午检查消防设施和用电安全，请提前自查。</p>'],
  ['新版服务价格表', '<p>新价格表已发放到各门店，下月一日起执行。</p>'],
  ['考勤制度调整', '<p>外出上门须在系统中登记，月底统一核对。</p>'],
  ['阿姨体检合作医院变更', '<p>合作医院变更为市中医院，体检时间为工作日上午。</p>'],
  ['雇主保险续保通知', '<p>即将到期的保险请在三天内完成续保。</p>'],
  ['端午节值班表', '<p>节日期间各门店至少留一人值班，保持电话畅通。</p>'],
  ['客户回访标准话术', '<p>上户第 1、7、30 天各回访一次，并在系统中记录。</p>'],
  ['欢迎使用', '<p>公司通知将在这里发布，请及时查看。</p>'],
]

/** Newest first. Everybody has read all but the first six. */
export const notices = companyCollection<Notice[]>(owner => {
  const { shortname } = owner.company
  const staff = staffOf(owner)
  // On short lists these are undefined. A title built from one is never shown, because its notice
  // goes out with the missing `relationid`.
  const [customer, nextCustomer, lastCustomer] = customers(owner)
  const [auntie, nextAuntie] = aunties(owner)
  const [order] = saleOrders(owner)
  const comment = comments(owner).find(({ type }) => type === commentTypes.customer)
  const related = [
    { type: 11, title: `新客户${customer?.username}已分配给您`, relationid: customer?.unicode },
    { type: 12, title: `${auntie?.username}的资料待完善`, relationid: auntie?.unicode },
    { type: 13, title: `新订单：${order?.job.employname}`, relationid: order?.orderno },
    {
      type: 14,
      title: `${comment?.auntie.username}收到一条新评价`,
      relationid: comment && `${comment.id}`,
    },
    { type: 15, title: `${nextAuntie?.username}的健康证即将到期`, relationid: nextAuntie?.unicode },
    {
      type: 16,
      title: `${nextCustomer?.username}提交了用人需求`,
      relationid: nextCustomer?.unicode,
    },
    { type: 17, title: `请回访客户${lastCustomer?.username}`, relationid: lastCustomer?.unicode },
  ].flatMap(({ relationid, ...notice }) =>
    relationid ? { ...notice, relationid, content: `<p>${notice.title}</p>` } : [],
  )
  // Who has just registered finds only the welcome.
  const texts = plain.slice(customer ? 0 : -1).map(([title = '', content = '']) => ({
    type: 0,
    title,
    content,
    relationid: '',
  }))
  // Plain ones and others take turns.
  const mixed = texts.flatMap((notice, index) => [notice, ...related.slice(index, index + 1)])
  // With all 7 records there are 14 + 7 = 21 notices, which alternate up to position 13; after
  // that plain ones follow alone.
  return mixed.map((notice, index) => {
    // Position 0 asks for 1 hour ago, position 6 for 121. Reading is set a day after this, which
    // is still in the past because the six newest are unread.
    const createtime = officeTimeAgo(hour + index * 20 * hour)
    // Positions 16 to 20 are expired. `status` is stored, not derived from `endtime`, so the two
    // are set together.
    const isOld = index > 15
    return {
      ...notice,
      id: 1000 - index,
      truename: notice.type ? shortname : (staff[0]?.truename ?? ''),
      status: isOld ? 0 : 1,
      endtime: isOld ? midnight(-1) : midnight(30),
      createtime,
      views:
        index < 6 ? {} : Object.fromEntries(staff.map(user => [user.unicode, createtime + day])),
    }
  })
})
