import { companyCollection, isDemonstration, type Owner } from '../../base/memory'
import { groupBy, sum } from '../../base/rows'
import { hour, now } from '../../base/time'
import type { Session } from '../../endpoint'
import type { Customer } from '../customers/customers'
import { fromBalance, type SaleOrder } from '../orders/order-records'
import { saleOrders } from '../orders/sale-orders'

/** A change of what a customer has prepaid, in cents: below 0 it is taken away. */
export type Movement = {
  customer: Customer
  cash: number
  giftcash: number
  remark: string
  /** Who booked it. */
  truename: string
  createtime: number
}

const paymentOf = (order: SaleOrder, giftcash = 0): Movement => ({
  customer: order.customer,
  cash: giftcash - order.ordermoney,
  giftcash: -giftcash,
  remark: `购买${order.job.employname}`,
  truename: order.customer.admin.truename,
  createtime: order.paytime,
})

/** Newest first. Most buyers have topped up, by more than they then spent: to the next 500 yuan. */
export const movements = companyCollection<Movement[]>(owner =>
  groupBy(
    saleOrders(owner).filter(order => isDemonstration(order.orderid)),
    order => order.customer,
  )
    .flatMap(([customer, orders], index) => {
      const paid = orders.filter(order => order.paytime && order.accountcode === fromBalance)
      if (!paid.length && index % 4 === 3) return []
      const spent = sum(paid, order => order.ordermoney)
      const cash = (Math.floor(spent / 50_000) + 1) * 50_000
      const createtime = Math.min(...orders.map(order => order.createtime)) - hour
      const { truename } = customer.admin
      const topUp = { customer, cash, giftcash: cash / 10, remark: '充值', truename, createtime }
      return [topUp, ...paid.map(order => paymentOf(order))]
    })
    .sort((a, b) => b.createtime - a.createtime),
)

/** Cents. */
export function balanceOf(owner: Owner, customer: Customer) {
  const own = movements(owner).filter(movement => movement.customer === customer)
  const cash = sum(own, movement => movement.cash)
  const giftcash = sum(own, movement => movement.giftcash)
  return { cash, giftcash, balance: cash + giftcash }
}

/** The principal pays first, then the gift money; what is still missing becomes a debt. */
export function payFromBalance(session: Session, order: SaleOrder) {
  const { cash, giftcash } = balanceOf(session, order.customer)
  const missing = Math.max(0, order.ordermoney - Math.max(0, cash))
  movements(session).unshift({
    ...paymentOf(order, Math.min(giftcash, missing)),
    truename: session.user.truename,
    createtime: now(),
  })
}
