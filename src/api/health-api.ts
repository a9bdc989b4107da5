import {
  ProductDetailsRequestContent,
  ProductDetailsResponseContent,
  ProductsResponseContent,
} from '#/models/api/health/catalogue-content'
import {
  HistoryListRequestContent,
  HistoryListResponseContent,
  PreorderRequestContent,
} from '#/models/api/health/order-content'
import { NoContent, question } from './client/endpoint'
import { alipayEndpoint, weChatPayEndpoint } from './client/payment-endpoints'

const creation = { topics: ['health'], foundIn: '体检记录' } as const

/** Health checks for aunties. Each pre-order is a new order. */
export const healthApi = {
  products: question('inspect/index', NoContent, ProductsResponseContent),
  productDetails: question(
    'inspect/addresstime',
    ProductDetailsRequestContent,
    ProductDetailsResponseContent,
  ),
  histories: question('inspect/historylist', HistoryListRequestContent, HistoryListResponseContent),
  preorderWeChatPay: weChatPayEndpoint('inspect/order', PreorderRequestContent, creation),
  preorderAlipay: alipayEndpoint('inspect/order', PreorderRequestContent, creation),
}
