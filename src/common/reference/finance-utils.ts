import { financeApi } from '#/api/finance-api'
import type { Account } from '#/models/money/account'
import type { Subject } from '#/models/money/subject'
import { CachedList } from './cached-list'
import { CachedLists } from './cached-lists'

const accounts = new CachedList(financeApi.accounts, { on: ['accounts'] })
const storeAccounts = new CachedLists(
  async (storeId: number) => ({
    [storeId]: (await financeApi.storeAccounts({ storeId })).list ?? [],
  }),
  { on: ['accounts', 'stores'] },
)
const subjects = new CachedList(financeApi.subjects, { on: ['subjects'] })

/** What receipts and payments refer to. Each call gives a list of the caller's own. */
export const financeUtils = {
  /** Every account of the company. */
  accounts: (): Promise<Account[]> => accounts.get(),

  /** The accounts that are used in a store. */
  getAccounts: (storeId: number): Promise<Account[]> => storeAccounts.get(storeId),

  subjects: (): Promise<Subject[]> => subjects.get(),
}
