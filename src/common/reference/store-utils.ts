import { companyApi } from '#/api/company-api'
import { userApi } from '#/api/user-api'
import type { Store } from '#/models/company/store'
import { CachedList } from './cached-list'

const storeTypes: Record<number, Store['type']> = { 0: 'branch', 1: 'main' }

const options = { on: ['stores', 'staff'], group: 'organisation' } as const
const stores = new CachedList(companyApi.stores, options)
const accessIds = new CachedList(
  async () => ({ list: (await userApi.getAccessStores()).storelist }),
  options,
)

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

  /** The stores that the signed-in user may work in. */
  async accessStores(): Promise<Store[]> {
    const all = await storeUtils.stores()
    const ids = await accessIds.get()
    const isEveryStore = ids.length === 1 && ids[0] === 0
    return isEveryStore ? all : all.filter(({ id }) => ids.includes(id))
  },
}
