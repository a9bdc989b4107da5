import { FormatError, type Kind, text } from '#/base/records/record'
import { AlipayData } from '#/models/api/payment/alipay-data'
import { WeChatPayData } from '#/models/api/payment/wechatpay-data'
import { Payment } from '#/models/money/payment'
import type { Topic } from './changes'
import { save, slowQuestion } from './endpoint'

/** A JSON object that has been written as a text. */
const weChatPayText: Kind<WeChatPayData> = {
  read(json) {
    try {
      return WeChatPayData.read(JSON.parse(text.read(json) ?? ''))
    } catch (error) {
      throw error instanceof SyntaxError ? new FormatError('JSON 文本', json) : error
    }
  },
  write: order => JSON.stringify(WeChatPayData.write(order)),
}

const alipayText: Kind<AlipayData> = {
  read: json => AlipayData.fromString(text.read(json) ?? ''),
  write: String,
}

interface Creation {
  topics: readonly Topic[]
  /** Where the user finds the order. */
  foundIn: string
}

function paidWith<Order>({ code }: Payment, order: Kind<Order>) {
  return <Request>(path: string, request: Kind<Request>, creates?: Creation) => {
    const write = (content: Request) => ({ ...(request.write(content) as object), paytype: code })
    const payable = { ...request, write }
    if (!creates) return slowQuestion(path, payable, order)
    const { topics, foundIn } = creates
    return save(path, payable, order, topics, { foundIn })
  }
}

/**
 * An endpoint that answers with a signed order is two operations, each of which adds its `paytype`:
 *
 *     payOrderWeChatPay: weChatPayEndpoint('certificate/dopay', PayOrderRequestContent)
 *     payOrderAlipay: alipayEndpoint('certificate/dopay', PayOrderRequestContent)
 *
 * Nothing is paid by that alone, but some endpoints make the order first: see `Creation`.
 */
export const weChatPayEndpoint = paidWith(Payment.wechat, weChatPayText)
export const alipayEndpoint = paidWith(Payment.alipay, alipayText)
