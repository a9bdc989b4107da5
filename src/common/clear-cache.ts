import { storeUtils } from './store-utils'

/** Drops what was kept of the company's lists: they may have changed, or be another company's. */
export function clearCache() {
  storeUtils.clearCache()
}
