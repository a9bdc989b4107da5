import { financeUtils } from '#/common/reference/finance-utils'
import { storeUtils } from '#/common/reference/store-utils'
import { workingAccounts } from '#/domains/finances/working-accounts'

/** Those that can take an order's money: the accounts of its store, whichever the user works in. */
export async function orderAccounts({ storeName }: { storeName?: string }) {
  // The details of an order give no more of it than the name.
  const store = storeName && (await storeUtils.find(({ name }) => name === storeName))
  return store ? financeUtils.getAccounts(store.id) : workingAccounts()
}
