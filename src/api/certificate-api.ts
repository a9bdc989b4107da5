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
import { NoContent, question, save } from './client/endpoint'
import { alipayEndpoint, weChatPayEndpoint } from './client/payment-endpoints'

const saving = ['certificates'] as const

/** Exams and certificates that the agency applies for in the name of its aunties. */
export const certificateApi = {
  organizations: question('certificate/officelist', NoContent, OrganizationListResponseContent),
  certificates: question(
    'certificate/certlist',
    CertificateListRequestContent,
    CertificateListResponseContent,
  ),
  createOrder: save(
    'certificate/order',
    CreateOrderRequestContent,
    CreateOrderResponseContent,
    saving,
    { foundIn: '报名记录' },
  ),
  orders: question('certificate/historylist', OrderListRequestContent, OrderListResponseContent),
  orderDetails: question(
    'certificate/historydetail',
    OrderDetailsRequestContent,
    OrderDetailsResponseContent,
  ),
  newOrderImage: save(
    'certificate/imgsave',
    NewOrderImageRequestContent,
    NewOrderImageResponseContent,
    saving,
  ),
  deleteOrderImage: save('certificate/imgdel', DeleteOrderImageRequestContent, NoContent, saving),
  payOrderWeChatPay: weChatPayEndpoint('certificate/dopay', PayOrderRequestContent),
  payOrderAlipay: alipayEndpoint('certificate/dopay', PayOrderRequestContent),
}
