/*
 * Builds the customer summary used when placing orders: contact data with masked numbers,
 * balances, and totals over the customer's orders. Stored amounts are in cents and are divided by
 * 100 on the way out.
 */
import { balanceOf } from '../data/balances'
import { customerOf } from '../data/customers'
import { orderStatuses, visitStatuses } from '../data/order-records'
import { saleOrders } from '../data/sale-orders'
import { stores } from '../data/stores'
import type { Endpoints, Session } from '../endpoint'
import { masked } from '../mobile'

export const endpoints: Endpoints<Session> = {
  /** Here the amounts are yuan. */
  'customer/detailforservice': ({ id }: { id: string }, session) => {
    const customer = customerOf(session, id)
    const { cash, giftcash, balance } = balanceOf(session, customer)
    // Cancelled orders drop out before any figure is worked out, so they count in neither the
    // totals nor the last purchase.
    const orders = saleOrders(session).filter(
      order => order.customer === customer && order.orderstatus !== orderStatuses.cancelled,
    )
    // Only paid orders add to totalsum, but unpaid ones still count in totaltimes: 20000 cents
    // paid and 5000 unpaid give 200 and 2. The last purchase is read from the first order, which
    // relies on the newest coming first.
    return {
      unicode: customer.unicode,
      customercode: customer.usercode,
      customername: customer.username,
      address: customer.address,
      mobile: masked(customer.mobile),
      mobilebak: masked(customer.urgentmobile),
      truename: customer.creator.truename,
      storename: stores(session).find(store => store.id === customer.creator.storeid)?.storename,
      remark: customer.remark,
      balance: balance / 100,
      cash: cash / 100,
      giftcash: giftcash / 100,
      totalsum:
        orders.reduce((sum, order) => sum + (order.paytime ? order.ordermoney : 0), 0) / 100,
      totaltimes: orders.length,
      servedtimes: orders
        .flatMap(order => order.visits)
        .filter(visit => visit.serviceorderstatus === visitStatuses.done).length,
      createtime: customer.createtime,
      lastbuytime: orders[0]?.createtime ?? 0,
    }
  },
}
