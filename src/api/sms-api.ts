import {
  BalanceResponseContent,
  PreorderRequestContent,
  SuiteListResponseContent,
} from '#/models/api/sms/balance-content'
import {
  SmsDetailsRequestContent,
  SmsDetailsResponseContent,
  SmsListRequestContent,
  SmsListResponseContent,
} from '#/models/api/sms/history-content'
import {
  SendRequestContent,
  TemplateListRequestContent,
  TemplateListResponseContent,
} from '#/models/api/sms/send-content'
import { endpoint, NoContent } from './client/endpoint'
import { alipayEndpoint, weChatPayEndpoint } from './client/payment-endpoints'

const send = endpoint('sendsms/sendsms', SendRequestContent, NoContent, { changes: ['sms'] })

const sendTo = (usertype: number) => (templateid: number, content: string, sendlist: string[]) =>
  send({ templateid, content, usertype, sendlist })

/** Campaigns by text message, and the packs that pay for them. */
export const smsApi = {
  templates: endpoint(
    'sendsms/templatelist',
    TemplateListRequestContent,
    TemplateListResponseContent,
  ),
  sendToAuntie: sendTo(1),
  sendToCustomer: sendTo(0),
  smsList: endpoint('sendsms/historylist', SmsListRequestContent, SmsListResponseContent),
  smsDetails: endpoint(
    'sendsms/historydetail',
    SmsDetailsRequestContent,
    SmsDetailsResponseContent,
  ),
  balance: endpoint('sendsms/balance', NoContent, BalanceResponseContent),
  suites: endpoint('sendsms/packagelist', NoContent, SuiteListResponseContent),
  preorderWeChatPay: weChatPayEndpoint('sendsms/order', PreorderRequestContent),
  preorderAlipay: alipayEndpoint('sendsms/order', PreorderRequestContent),
}
