import { showToast } from '#/common/navigation/toast'
import { weChatUtils } from '#/common/sharing/wechat-utils'
import type { AlipayData } from '#/models/api/payment/alipay-data'
import type { WeChatPayData } from '#/models/api/payment/wechatpay-data'
import { Payment } from '#/models/payment'
import { alipayStatus, payWithAlipay } from '#/platform/alipay'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showPaymentPicker } from './payment-picker'

interface PayOrderOptions {
  /** Covers the screen while the service signs the order. */
  loadingText: string
  /** What is bought, in front of the reason for a failure: "考试报证, 支付失败!". */
  subject?: string
  weChatPay: () => Promise<WeChatPayData>
  alipay: () => Promise<AlipayData>
}

/**
 * Asks how to pay, gets the order from the service and hands it to that app; tells the user of every
 * failure. True only when Alipay reports the payment: WeChat says no more than that it took the order.
 */
export async function payOrder({ loadingText, subject, weChatPay, alipay }: PayOrderOptions) {
  const tellFailure = (reason?: string) =>
    showToast(`${subject ? `${subject}, ` : ''}${reason || '支付失败'}!`)

  const payment = await showPaymentPicker()
  if (!payment) return false

  if (payment === Payment.wechat) {
    const order = await runWithOverlay(loadingText, weChatPay())
    if (order && !(await weChatUtils.pay(order))) tellFailure()
    return false
  }

  const order = await runWithOverlay(loadingText, alipay())
  if (!order) return false
  const result = await payWithAlipay(String(order)).catch(() => undefined)
  const isPaid = result?.resultStatus === alipayStatus.paid
  if (!isPaid) tellFailure(result?.memo)
  return isPaid
}
