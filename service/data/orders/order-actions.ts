import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { now } from '../../base/time'
import type { Session } from '../../endpoint'
import { mayEnter } from '../company/rights'
import { staffOf } from '../company/staff'
import { payFromBalance } from '../money/balances'
import { book, toCents } from '../money/books'
import {
  type CrewMember,
  finishIfServed,
  fromBalance,
  orderStatuses,
  type SaleOrder,
} from './order-records'
import { saleOrders } from './sale-orders'

/** Lists show those of all stores that the user may enter; a notice can lead to any other. */
export const visibleOrders = (session: Session) =>
  saleOrders(session).filter(order => mayEnter(session, order.storeid))

export const orderOf = (session: Session, orderid: string) =>
  find(saleOrders(session), order => order.orderid === orderid, '订单不存在')

/** One that is neither done nor cancelled. */
export function openOrderOf(session: Session, orderid: string) {
  const order = orderOf(session, orderid)
  if (order.orderstatus >= orderStatuses.done) throw new Refusal('订单已结束')
  return order
}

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
