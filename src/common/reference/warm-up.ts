import { asking, urgency } from '#/api/client/urgency'
import { profileUtils } from '#/common/session/profile-utils'
import { basicsUtils } from './basics-utils'
import { districtUtils } from './district-utils'
import { financeUtils } from './finance-utils'
import { jobUtils } from './job-utils'
import { staffUtils } from './staff-utils'

/** What nearly every screen looks names up in, the most needed first. */
const lists = [
  basicsUtils.customerReferences,
  basicsUtils.customerTags,
  jobUtils.periodJobs,
  staffUtils.all,
  () => districtUtils.getDistricts(),
  financeUtils.accounts,
  financeUtils.subjects,
]

/**
 * Asks for these lists before a screen needs them. Says nothing of a failure, and ends with it: on a
 * line that is down, the next ones would only hold up what the user asks for.
 */
export async function warmUp() {
  try {
    for (const load of lists) {
      if (profileUtils.profile.token) await asking(() => urgency.outOfSight, load)
    }
  } catch {}
}
