import { groupBy } from '../../base/group-by'
import { now } from '../../base/time'
import { find, type Session } from '../../endpoint'
import { staffOf } from '../company/staff'
import { book, toCents } from '../money/books'
import { payFromBalance } from './balances'
import {
  type CrewMember,
  finishIfServed,
  fromBalance,
  orderStatuses,
  type SaleOrder,
} from './order-records'
import { saleOrders } from './sale-orders'

/** Lists show those of all stores that the user may enter; a notice can lead to any other. */
export function visibleOrders(session: Session) {
  const { storelist } = session.user
  return saleOrders(session).filter(
    order => storelist.includes(0) || storelist.includes(order.storeid),
  )
}

export const orderOf = (session: Session, orderid: string) =>
  find(saleOrders(session), order => order.orderid === orderid, '订单不存在')

/** The counts stand beside each other on the status bar, so ask before the status is filtered. */
export const statusTotal = <Row>(rows: Row[], statusOf: (row: Row) => number) =>
  groupBy(rows, statusOf).map(([key, { length }]) => ({ key, doc_count: length }))

/** Yuan, as in all requests. */
export type Payment = { ordermoney: number; accountcode: string; commentpay?: string }

/** Takes an order's money, from the customer's balance or into the books. May be refused. */
export function payOrder(session: Session, order: SaleOrder, payment: Payment) {
  const { accountcode, commentpay = order.commentpay } = payment
  const ordermoney = toCents(payment.ordermoney)
  if (accountcode === fromBalance) payFromBalance(session, { ...order, ordermoney })
  else {
    const { customer, orderno } = order
    const comment = `订单${orderno}`
    book(session, { subject: '订单收款', accountcode, totalmoney: ordermoney, customer, comment })
  }
  Object.assign(order, { ordermoney, accountcode, commentpay, paytime: now() })
  if (order.orderstatus === orderStatuses.unpaid) order.orderstatus = orderStatuses.serving
  finishIfServed(order)
}

export type WorkerEntry = { workerunicode: string; workercommission?: number; leader?: number }

/** Commissions come in yuan, and are kept and answered in cents. */
export const crewFrom = (session: Session, entries: WorkerEntry[] = []): CrewMember[] =>
  entries.map(({ workerunicode, workercommission, leader = 0 }) => ({
    user: find(staffOf(session), user => user.unicode === workerunicode, '服务人员不存在'),
    commission: toCents(workercommission),
    leader,
  }))

export const listedWorker = ({ user, leader, commission }: CrewMember) => ({
  workerunicode: user.unicode,
  truename: user.truename,
  mobile: user.mobile,
  leader,
  workercommission: commission,
})
