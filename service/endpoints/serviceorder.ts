/*
 * Finds the orderid that belongs to an order number among the session's sale orders.
 */
import { saleOrders } from '../data/sale-orders'
import { type Endpoints, find, type Session } from '../endpoint'

export const endpoints: Endpoints<Session> = {
  'serviceorder/getOrderId': ({ orderno }: { orderno: string }, session) => ({
    orderid: find(saleOrders(session), order => order.orderno === orderno, '订单不存在').orderid,
  }),
}
