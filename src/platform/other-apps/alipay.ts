import { hasPlugin, isNative } from '#/platform/platform'
import { payInBrowser } from './cashier'

export const alipayStatus = { paid: 9000, cancelled: 6001, failed: 4000 }

export interface AlipayResult {
  resultStatus?: number
  result?: string
  /** For the user, when it has not been paid. */
  memo?: string
}

const memos = { paid: undefined, cancelled: '支付已取消', failed: '订单支付失败' }

/** An iPhone's build may lack Alipay's library. */
export const canPayWithAlipay = !isNative || hasPlugin('Alipay')

/** Pays an order that the service has signed. Fails only when the payment cannot be started. */
export async function payWithAlipay(order: string): Promise<AlipayResult> {
  if (isNative) return (await import('./alipay-device')).pay(order)
  const content = JSON.parse(new URLSearchParams(order).get('biz_content') ?? '')
  const outcome = await payInBrowser('支付宝', content.out_trade_no)
  return { resultStatus: alipayStatus[outcome], memo: memos[outcome] }
}
