import type { Topic } from '#/api/client/changes'
import { sendings } from '#/api/client/sendings'
import { askForOutcome } from '#/common/loading/ask-for-outcome'
import { showToast } from '#/common/navigation/toast'
import { weChatUtils } from '#/common/sharing/wechat-utils'
import { AlipayData } from '#/models/api/payment/alipay-data'
import type { WeChatPayData } from '#/models/api/payment/wechatpay-data'
import { Payment } from '#/models/money/payment'
import {
  type AlipayResult,
  alipayStatus,
  canPayWithAlipay,
  payWithAlipay,
} from '#/platform/other-apps/alipay'
import { canPayWithWeChat } from '#/platform/other-apps/wechat'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showPaymentPicker } from './payment-picker'

/** What this build has the other app's library and keys for. */
const offered = Payment.values.filter(payment =>
  payment === Payment.wechat ? canPayWithWeChat : canPayWithAlipay,
)

interface PayOrderOptions {
  /** Covers the screen while the service signs the order. */
  loadingText: string
  /** What is bought, in front of the reason for a failure: "考试报证, 支付失败!". */
  subject?: string
  /** What shows the purchase. It asks the service again after the attempt, however that ended. */
  topic: Topic
  weChatPay: () => Promise<WeChatPayData>
  alipay: () => Promise<AlipayData>
}

/**
 * Asks how to pay, gets the order from the service and hands it to that app; tells the user of every
 * failure. Gives the way of paying when its app reported none. Only the service knows what is paid.
 */
export async function payOrder({
  loadingText,
  subject,
  topic,
  weChatPay,
  alipay,
}: PayOrderOptions) {
  if (!offered.length) {
    showToast('此版本不支持支付!')
    return undefined
  }
  const payment = await showPaymentPicker(undefined, offered)
  if (!payment) return undefined
  const sign = payment === Payment.wechat ? weChatPay : alipay
  const order = await runWithOverlay<WeChatPayData | AlipayData>(loadingText, sign(), {
    failedText: unpaidText,
  })
  if (!order) return undefined

  const failure = await handOver(order)
  askForOutcome(topic)
  if (!failure) return payment
  showToast(`${subject ? `${subject}, ` : ''}${failure}!`)
  return undefined
}

/** Stands below why there is no order yet: that alone does not say that no money has gone. */
export const unpaidText = '尚未支付!'

/** Gives the reason when the order has not gone through. */
async function handOver(order: WeChatPayData | AlipayData) {
  const { paid, cancelled, failed } = alipayStatus
  const { resultStatus, memo }: AlipayResult =
    order instanceof AlipayData
      ? await payWithAlipay(String(order)).catch(() => ({ resultStatus: failed }))
      : { resultStatus: (await weChatUtils.pay(order)) ? paid : failed }
  if (resultStatus === paid) return undefined
  // With any other status it may have been paid all the same: who orders again is asked first.
  if (resultStatus === cancelled || resultStatus === failed) sendings.retract(order)
  return memo || '支付失败'
}
