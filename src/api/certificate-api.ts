import {
  CertificateListRequestContent,
  CertificateListResponseContent,
  OrganizationListResponseContent,
} from '#/models/api/certificate/catalogue-content'
import {
  CreateOrderRequestContent,
  CreateOrderResponseContent,
  DeleteOrderImageRequestContent,
  NewOrderImageRequestContent,
  NewOrderImageResponseContent,
  OrderDetailsRequestContent,
  OrderDetailsResponseContent,
  OrderListRequestContent,
  OrderListResponseContent,
  PayOrderRequestContent,
} from '#/models/api/certificate/order-content'
import { endpoint, NoContent } from './client/endpoint'
import { alipayEndpoint, weChatPayEndpoint } from './client/payment-endpoints'

const saving = { changes: ['certificates'] } as const

/** Exams and certificates that the agency applies for in the name of its aunties. */
export const certificateApi = {
  organizations: endpoint('certificate/officelist', NoContent, OrganizationListResponseContent),
  certificates: endpoint(
    'certificate/certlist',
    CertificateListRequestContent,
    CertificateListResponseContent,
  ),
  createOrder: endpoint(
    'certificate/order',
    CreateOrderRequestContent,
    CreateOrderResponseContent,
    saving,
  ),
  orders: endpoint('certificate/historylist', OrderListRequestContent, OrderListResponseContent),
  orderDetails: endpoint(
    'certificate/historydetail',
    OrderDetailsRequestContent,
    OrderDetailsResponseContent,
  ),
  newOrderImage: endpoint(
    'certificate/imgsave',
    NewOrderImageRequestContent,
    NewOrderImageResponseContent,
    saving,
  ),
  deleteOrderImage: endpoint(
    'certificate/imgdel',
    DeleteOrderImageRequestContent,
    NoContent,
    saving,
  ),
  payOrderWeChatPay: weChatPayEndpoint('certificate/dopay', PayOrderRequestContent),
  payOrderAlipay: alipayEndpoint('certificate/dopay', PayOrderRequestContent),
}
