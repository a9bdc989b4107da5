/*
 * Sells health checks for aunties: it shows the packages and hospitals, takes an order and lists
 * the people booked. Ordering and paying are one request here, so the order is built, signed for
 * payment and stored in one go. The history is made up of people and not of orders, and leaves out
 * orders that have not been paid.
 */
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { hour, now, startOf } from '../../base/time'
import { auntiesWithCodes } from '../../data/aunties/aunties'
import { healthOrders, hospitals, newHealthOrder, packages } from '../../data/shops/health-checks'
import { signedOrder } from '../../data/shops/trades'
import type { Endpoints, Session } from '../../endpoint'

type Order = {
  inspectcode: string
  paytype: string
  auntie?: string
  areaid: number
  maketime: string
}

/**
 * Shared by the instructions and the order, so both refuse a package that is no longer offered
 * with the same words.
 */
const packageOf = (code: string) =>
  find(packages, ({ inspectcode }) => inspectcode === code, '体检套餐不存在或已下架')

export const endpoints: Endpoints<Session> = {
  'inspect/index': (_, { file }) => ({
    companydesc:
      '<h3>家政专项体检</h3><p>由合作医院和体检中心承接，针对家政岗位筛查常见传染病。凭身份证到检，无需现场缴费。</p>',
    list: packages.map(offer => ({ ...offer, inspectimg: file(offer.inspectimg) })),
  }),

  'inspect/addresstime': ({ inspectcode }: { inspectcode: string }) => ({
    inspectdesc: `<h3>${packageOf(inspectcode).inspectname}须知</h3><ol><li>体检前一天晚上10点后禁食，当天空腹。</li><li>请携带本人身份证原件。</li><li>如需改期，请提前一天致电体检中心。</li></ol>`,
    list: hospitals(),
  }),

  'inspect/order': ({ inspectcode, paytype, auntie, areaid, maketime }: Order, session) => {
    const offer = packageOf(inspectcode)
    // The area id picks the hospital, so the list must hold at most one for each area; the first
    // match wins.
    const hospital = find(hospitals(), hospital => hospital.areaid === areaid, '体检中心不存在')
    // Checked again on ordering, because the dates shown earlier may have run out by the time the
    // form is sent.
    if (!hospital.maketimelist.includes(maketime)) throw new Refusal('该日期已不可预约')
    const order = newHealthOrder(
      offer,
      hospital,
      auntiesWithCodes(session, auntie),
      startOf(maketime),
    )
    // Signing comes before storing, so if it is refused no order is left behind in the history.
    const signed = signedOrder(paytype, { order, subject: offer.inspectname })
    healthOrders(session).unshift(order)
    return signed
  },

  'inspect/historylist': (paging: Paging, session) => {
    // Each examinee becomes a row, so an order for three people fills three rows and paging counts
    // people. The appointment is spread last and wins where field names clash. process turns from
    // 0 to 1 once more than an hour has passed since the order was created.
    const rows = healthOrders(session)
      .filter(order => order.paid)
      .flatMap(({ appointment, examinees, createtime }) =>
        examinees.map(examinee => ({
          ...examinee,
          ...appointment,
          process: Number(now() - createtime > hour),
        })),
      )
    return paged(rows, paging)
  },
}
