import { changes } from '#/api/client/changes'
import { companyApi } from '#/api/company-api'
import { userApi } from '#/api/user-api'
import type { Store } from '#/models/company/store'
import { CachedList } from './cached-list'

const options = { on: ['stores', 'staff'], group: 'organisation' } as const
const stores = new CachedList(companyApi.stores, options)
const accessIds = new CachedList(
  async () => ({ list: (await userApi.getAccessStores()).storeIds }),
  options,
)

export const storeUtils = {
  /** Every store of the company, whatever the user may do there. */
  stores: (): Promise<Store[]> => stores.get(),

  /** One that is not in the list may have been opened or renamed since that was loaded. */
  async find(isIt: (store: Store) => boolean) {
    const known = (await stores.get()).find(isIt)
    if (known) return known
    changes.announce('stores')
    return (await stores.get()).find(isIt)
  },

  store: async (id: number | undefined) =>
    id ? storeUtils.find(store => store.id === id) : undefined,

  /** The stores that the signed-in user may work in. */
  async accessStores(): Promise<Store[]> {
    const all = await storeUtils.stores()
    const ids = await accessIds.get()
    const isEveryStore = ids.length === 1 && ids[0] === 0
    return isEveryStore ? all : all.filter(({ id }) => ids.includes(id))
  },
}
