import { orderCustomerApi } from '#/api/order-customer-api'
import { showReceiptedConfirmDialog } from '#/domains/payments/receipted-confirm-dialog'
import type { Account } from '#/models/money/account'
import type { Checks } from '#/widgets/form/save-form'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** Stands in the place of an account's code when the customer's balance pays. */
export const balanceCode = '0'

/** How an order is to be paid. */
export interface Payment {
  /** Yuan. */
  orderAmount?: number
  useBalance?: boolean
  account?: Account
}

export const accountCodeOf = ({ useBalance, account }: Payment) =>
  useBalance ? balanceCode : account?.code

export const paymentChecks = {
  orderAmount: (amount = 0) => amount <= 0 && '请输入正确的购买金额',
  // The balance stands in for it.
  account: (account, { useBalance }) => !useBalance && !account?.code && '请选择支付方式',
} satisfies Checks<Payment>

/**
 * Asks what has to be asked before an order counts as paid. True once it does, false after
 * "暂不收款", and nothing where the user stops.
 */
export async function settlePayment(
  { orderAmount = 0, useBalance, account }: Payment,
  customerId: string | undefined,
) {
  if (useBalance) {
    const balance = await presentBalance(customerId)
    if (balance === undefined) return undefined
    const message = '账户余额不足以支付本订单，继续使用该支付方式会将余额扣成欠款'
    return balance >= orderAmount || (await confirm('注意', { message })) || undefined
  }
  const qrcodeImageUrl = account?.qrcodeImageUrl
  return showReceiptedConfirmDialog(
    qrcodeImageUrl
      ? { titleText: '请客户扫码', contentText: '将钱收到管理员收款码账户', qrcodeImageUrl }
      : { titleText: '请确认钱已收到管理员收款码账户' },
  )
}

/** What the form shows may be hours old. Gives nothing where it cannot be asked for. */
async function presentBalance(customerId: string | undefined) {
  if (!customerId) return 0
  const customer = await runWithOverlay('加载中...', orderCustomerApi.details4Order(customerId))
  return customer && (customer.balance ?? 0)
}
