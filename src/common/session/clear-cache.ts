import { basicsUtils } from '#/common/reference/basics-utils'
import { financeUtils } from '#/common/reference/finance-utils'
import { jobUtils } from '#/common/reference/job-utils'
import { staffUtils } from '#/common/reference/staff-utils'
import { storeUtils } from '#/common/reference/store-utils'

/** Drops what was kept of the company's lists: they may have changed, or be another company's. */
export function clearCache() {
  for (const lists of [staffUtils, storeUtils, basicsUtils, jobUtils, financeUtils]) {
    lists.clearCache()
  }
}
