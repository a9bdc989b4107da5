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
import { NoContent, question, save } from './client/endpoint'
import { alipayEndpoint, weChatPayEndpoint } from './client/payment-endpoints'

const send = save('sendsms/sendsms', SendRequestContent, NoContent, ['sms'], {
  foundIn: '发送记录',
})

const creation = { topics: [], foundIn: '短信包剩余' } as const

const sendTo = (userType: number) => (templateId: number, content: string, receivers: string[]) =>
  send({ templateId, content, userType, receivers })

/** Campaigns by text message, and the packs that pay for them. */
export const smsApi = {
  templates: question(
    'sendsms/templatelist',
    TemplateListRequestContent,
    TemplateListResponseContent,
  ),
  sendToAuntie: sendTo(1),
  sendToCustomer: sendTo(0),
  smsList: question('sendsms/historylist', SmsListRequestContent, SmsListResponseContent),
  smsDetails: question(
    'sendsms/historydetail',
    SmsDetailsRequestContent,
    SmsDetailsResponseContent,
  ),
  balance: question('sendsms/balance', NoContent, BalanceResponseContent),
  suites: question('sendsms/packagelist', NoContent, SuiteListResponseContent),
  preorderWeChatPay: weChatPayEndpoint('sendsms/order', PreorderRequestContent, creation),
  preorderAlipay: alipayEndpoint('sendsms/order', PreorderRequestContent, creation),
}
