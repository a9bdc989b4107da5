import { financeApi } from '#/api/finance-api'
import { showToast } from '#/common/navigation/toast'
import type { Account } from '#/models/money/account'
import type { Subject } from '#/models/money/subject'
import { CachedList } from './cached-list'

const accounts = new CachedList(financeApi.accounts, { on: ['accounts'] })
const subjects = new CachedList(financeApi.subjects, { on: ['subjects'] })

/** What receipts and payments refer to. Each call gives a list of the caller's own. */
export const financeUtils = {
  /** Every account of the company. */
  accounts: (): Promise<Account[]> => accounts.get(),

  /** The accounts that are used in a store, as they are now: customers pay to the code that they show. */
  async getAccounts(storeId: number): Promise<Account[]> {
    const { list = [] } = await financeApi.storeAccounts({ storeId })
    // A new store has none until the company's settings give it some.
    if (!list.length) showToast('门店没有可用的资金帐户，请管理员在公司设置中选择适用门店')
    return list
  },

  subjects: (): Promise<Subject[]> => subjects.get(),
}
