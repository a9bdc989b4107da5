import type { ReactNode } from 'react'
import { insuranceApi } from '#/api/insurance-api'
import { askForOutcome } from '#/common/loading/ask-for-outcome'
import { pushPage } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { unpaidText } from '#/domains/payments/pay-order'
import { showPaymentPicker } from '#/domains/payments/payment-picker'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { WebScreen } from '#/widgets/web/web-screen'

interface PayOnPageOptions {
  /** Stands above the ways to pay. */
  summary?: ReactNode
  loadingText: string
  /** Called once the user has chosen how to pay, so it may create the policy. */
  policy: () => Promise<{ id: number }>
}

/** Asks how to pay for a policy and opens the insurer's pay page. The service knows the outcome. */
export async function payOnPage({ summary, loadingText, policy }: PayOnPageOptions) {
  const payment = await showPaymentPicker(summary)
  if (!payment) return
  const answer = await runWithOverlay(
    loadingText,
    policy().then(({ id }) => insuranceApi.onlinePay({ insuranceId: id, payType: payment.code })),
    { failedText: unpaidText },
  )
  if (!answer) return
  const pageUrl = answer.payUrl || answer.authUrl
  if (!pageUrl) return showToast('支付失败!')
  // Not as a `WebPageRoute`: the address of a payment has to stay as it is.
  await pushPage(<WebScreen address={pageUrl} title={`${payment.name}支付`} />)
  askForOutcome('insurances')
}
