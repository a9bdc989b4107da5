import { basicsUtils } from './basics-utils'
import { financeUtils } from './finance-utils'
import { jobUtils } from './job-utils'
import { staffUtils } from './staff-utils'
import { storeUtils } from './store-utils'

/** Drops what was kept of the company's lists: they may have changed, or be another company's. */
export function clearCache() {
  for (const lists of [staffUtils, storeUtils, basicsUtils, jobUtils, financeUtils]) {
    lists.clearCache()
  }
}
