import { companyApi } from '#/api/company-api'
import { userApi } from '#/api/user-api'
import { authorized } from '#/common/session/failures'
import type { Store } from '#/models/store'
import { CachedList } from './cached-list'

const storeTypes: Record<number, Store['type']> = { 0: 'branch', 1: 'main' }

const stores = new CachedList(companyApi.stores)

export const storeUtils = {
  /** Every store of the company, whatever the user may do there. */
  stores: async (): Promise<Store[]> =>
    (await stores.get()).map(row => ({
      id: row.id,
      name: row.storename,
      address: row.address,
      type: row.defaultstore === undefined ? undefined : storeTypes[row.defaultstore],
      userCount: row.usercount,
    })),

  /** The ids of the stores that the signed-in user may work in. */
  async accessStoreIds(): Promise<number[]> {
    const answer = await authorized(userApi.getAccessStores())
    const ids = answer?.storelist ?? []
    const isEveryStore = ids.length === 1 && ids[0] === 0
    return isEveryStore ? (await stores.get()).flatMap(store => store.id ?? []) : ids
  },

  clearCache: () => stores.clear(),
}
