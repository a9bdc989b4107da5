import {
  GetOrderIdRequestContent,
  GetOrderIdResponseContent,
} from '#/models/api/order/order-id-content'
import { endpoint } from './endpoint'

/** What customers buy, and the appointments for it. */
export const orderApi = {
  getOrderId: endpoint(
    'serviceorder/getOrderId',
    GetOrderIdRequestContent,
    GetOrderIdResponseContent,
  ),
}
