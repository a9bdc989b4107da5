/*
 * Lists two ways to pay, with texts as codes, not numbers.
 */
import { valueClass } from '#/models/values/value-class'

export const Payment = valueClass([
  ['wechat', '微信', 'wechat'],
  ['alipay', '支付宝', 'alipay'],
])
export type Payment = (typeof Payment.values)[number]
