import { Profile } from '#/models/profile'
import { pages, pushAndClear } from './navigator'
import { PersistableMemoryCache } from './persistable-memory-cache'

const cache = new PersistableMemoryCache<Profile>({ key: 'profile_cache', kind: Profile }, 0)

/** Owns the one profile of the run. */
export const profileUtils = {
  get profile(): Profile {
    cache.data ??= {}
    return cache.data
  },

  persist: () => cache.persist(),

  /** Forgets the login token alone, so that the next sign-in finds the account filled in. */
  onLogout() {
    profileUtils.profile.token = undefined
    cache.persist()
    // Several calls can be refused at once: what was typed into "/login" since then stays.
    if (pages.page?.name !== '/login') void pushAndClear('/login')
  },
}
