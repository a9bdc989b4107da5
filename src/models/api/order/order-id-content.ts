/*
 * Finds an order's id by its number, both as text.
 */
import { named, record, text } from '#/base/records/record'

export const GetOrderIdRequestContent = record({ orderNo: named('orderno', text) })

export const GetOrderIdResponseContent = record({ orderId: named('orderid', text) })
