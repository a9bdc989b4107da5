import { showToast } from '#/common/navigation/toast'
import { financeUtils } from '#/common/reference/finance-utils'
import { workingStore } from '#/common/session/profile-change-notifier'
import { showReceiptedConfirmDialog } from '#/domains/payments/receipted-confirm-dialog'
import type { Account } from '#/models/account'
import { confirm } from '#/widgets/overlays/dialogs'

/** Stands in the place of an account's code when the customer's balance pays. */
export const balanceCode = '0'

/** The accounts that can take a payment in the store the user works in. */
export async function workingAccounts() {
  const id = workingStore()?.id
  return id === undefined ? [] : financeUtils.getAccounts(id)
}

interface Payment {
  /** Yuan, as the balance. */
  orderAmount: number
  balance?: number
  useBalance?: boolean
  account?: Account
}

export interface Settlement {
  accountCode: string
  /** False after "暂不收款". */
  paid: boolean
}

/** Asks what has to be asked before an order counts as paid. Gives nothing where the user stops. */
export async function settlePayment(payment: Payment): Promise<Settlement | undefined> {
  const { orderAmount, balance = 0, useBalance, account } = payment
  if (useBalance) {
    const message = '账户余额不足以支付本订单，继续使用该支付方式会将余额扣成欠款'
    const paid = balance >= orderAmount || (await confirm('注意', { message }))
    return paid ? { accountCode: balanceCode, paid } : undefined
  }
  if (!account?.code) {
    showToast('请选择支付方式')
    return undefined
  }
  const { code: accountCode, qrcodeImageUrl } = account
  const paid = await showReceiptedConfirmDialog(
    qrcodeImageUrl
      ? { titleText: '请客户扫码', contentText: '将钱收到管理员收款码账户', qrcodeImageUrl }
      : { titleText: '请确认钱已收到管理员收款码账户' },
  )
  return paid === undefined ? undefined : { accountCode, paid }
}
