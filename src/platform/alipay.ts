import { isNative } from './platform'
import { standIn } from './stand-in'

export interface AlipayResult {
  /** 9000 once it has been paid. */
  resultStatus?: number
  result?: string
  /** For the user, when it has not. */
  memo?: string
}

/** Pays an order that the service has signed. */
export async function payWithAlipay(order: string): Promise<AlipayResult> {
  if (isNative) return (await import('./alipay-device')).pay(order)
  return standIn({ app: '支付宝', action: '支付', text: order }).then(
    () => ({ resultStatus: 9000 }),
    () => ({ resultStatus: 6001, memo: '支付已取消' }),
  )
}
