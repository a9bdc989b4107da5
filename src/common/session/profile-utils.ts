import { pushAndClear } from '#/common/navigation/navigator'
import { PersistableMemoryCache } from '#/common/reference/persistable-memory-cache'
import { Profile } from '#/models/company/profile'
import { askPush } from '#/platform/notices/push'

const cache = new PersistableMemoryCache<Profile>({ key: 'profile_cache', kind: Profile }, 0)

/** Owns the one profile of the run. */
export const profileUtils = {
  get profile(): Profile {
    cache.data ??= {}
    return cache.data
  },

  persist: () => cache.persist(),

  /** Forgets the login token alone, so that the next sign-in finds the account filled in. */
  forgetToken() {
    profileUtils.profile.token = undefined
    cache.persist()
    // They name the company, whose messages would go on coming.
    void askPush(client => client.cleanTags())
  },

  onLogout() {
    profileUtils.forgetToken()
    forgetPictures()
    void pushAndClear('/login')
  },
}

/** They are not for the eyes of another user. */
export function forgetPictures() {
  void import('#/common/pictures/picture-cache').then(({ clearPictures }) => clearPictures())
}
