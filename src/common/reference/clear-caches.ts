import { changes } from '#/api/client/changes'
import { preferences } from '#/platform/preferences'

/** Forgets all reference lists of the company, also those stored on the phone. The areas stay. */
export function clearCaches() {
  changes.announce('organisation')
  clearBasicsCaches()
}

/** The same, but for its stores and its staff. */
export function clearBasicsCaches() {
  changes.announce('references')
  for (const key of ['basics_cache', 'basics_jobs_cache', 'basics_skills_cache'] as const) {
    preferences.set(key, undefined)
  }
}
