import { collection, nextNumber } from '../../base/memory'
import { Refusal } from '../../base/refusal'
import { now } from '../../base/time'
import type { Caller } from '../../endpoint'

/** What any kind of order asks money for. */
type Bill = {
  subject: string
  /** In cents. It may be asked for any number of times, and is paid once. */
  order: { money: number; paid: boolean }
  /** Delivers what has been bought. */
  onPaid?: () => void
}

const apps: Record<string, string> = { wechat: '微信', alipay: '支付宝' }

/** One attempt to pay a bill, as WeChat and Alipay know it. */
class Trade {
  constructor(
    readonly app: string,
    readonly bill: Bill,
  ) {}

  shown() {
    const { subject, order } = this.bill
    return { app: this.app, subject, amount: (order.money / 100).toFixed(2), paid: order.paid }
  }

  /** False when there is nothing left to pay. */
  settle() {
    const { order, onPaid } = this.bill
    if (order.paid) return false
    order.paid = true
    onPaid?.()
    return true
  }
}

export const trades = collection(() => new Map<string, Trade>())

function openTrade(paytype: string, bill: Bill) {
  const app = apps[paytype]
  if (!app) throw new Refusal('不支持该支付方式')
  if (bill.order.paid) throw new Refusal('订单已支付，请勿重复支付')
  const tradeNo = `T${nextNumber()}`
  trades().set(tradeNo, new Trade(app, bill))
  return tradeNo
}

/** The answer of an endpoint whose order the app hands to WeChat or Alipay. */
export function signedOrder(paytype: string, bill: Bill) {
  const tradeNo = openTrade(paytype, bill)
  if (paytype === 'wechat') {
    return JSON.stringify({
      appid: 'wx-local',
      partnerid: '1900000001',
      prepayid: tradeNo,
      package: 'Sign=WXPay',
      noncestr: `nonce-${tradeNo}`,
      timestamp: now(),
      sign: btoa(tradeNo),
    })
  }
  const content = { out_trade_no: tradeNo, subject: bill.subject }
  return new URLSearchParams({
    app_id: 'alipay-local',
    method: 'alipay.trade.app.pay',
    biz_content: JSON.stringify(content),
    sign: btoa(tradeNo),
  }).toString()
}

/** The address of a web page on which the bill can be paid. */
export const payPage = (paytype: string, bill: Bill, { origin }: Caller) =>
  `${origin}/html/pay.html?trade=${openTrade(paytype, bill)}`
