import { financeUtils } from '#/common/reference/finance-utils'
import { workingStore } from '#/common/session/profile-change-notifier'

/** The accounts that can take or pay money in the store the user works in. */
export async function workingAccounts() {
  const id = workingStore()?.id
  return id === undefined ? [] : financeUtils.getAccounts(id)
}
