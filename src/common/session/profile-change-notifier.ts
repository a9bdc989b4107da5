import { changes, Freshness } from '#/api/client/changes'
import { sendings } from '#/api/client/sendings'
import { askingNow } from '#/api/client/urgency'
import { userApi } from '#/api/user-api'
import { ChangeNotifier } from '#/base/state/change-notifier'
import type { InfoResponseContent } from '#/models/api/user/info-content'
import { plainLayout } from '#/models/company/layout-members'
import type { Company, Profile, StoreReference, User } from '#/models/company/profile'
import { RealNameStatus } from '#/models/values/real-name-status'
import { isDebug } from './global'
import { profileUtils } from './profile-utils'

/**
 * The signed-in state as the screens see it: the stored profile, and what only this run knows.
 * Every notification writes the profile first.
 */
class ProfileChangeNotifier extends ChangeNotifier {
  /** The user's store can be switched on another phone, and by an administrator. */
  readonly freshness = new Freshness(['workingStore', 'configs'])
  #currentStore?: StoreReference
  #debugMode = isDebug
  #messageCount = 0

  get company() {
    return profileUtils.profile.company
  }

  /** Whether the company takes part in alliances at all. */
  get hasUnions() {
    return (this.company?.unionLimit ?? -1) >= 0
  }

  get user() {
    return profileUtils.profile.user
  }

  get lastLogin() {
    return profileUtils.profile.lastLogin
  }

  /** Goes with the next request; the next notification stores it. */
  set token(token: string | undefined) {
    profileUtils.profile.token = token
  }

  get currentStore() {
    return this.#currentStore
  }

  set currentStore(store: StoreReference | undefined) {
    if (store === this.#currentStore) return
    this.freshness.renew()
    this.#workIn(store)
    this.notifyListeners()
  }

  /** Shows developers more, and talks to another server. */
  get debugMode() {
    return this.#debugMode
  }

  set debugMode(debugMode: boolean) {
    if (debugMode === this.#debugMode) return
    this.#debugMode = debugMode
    this.notifyListeners()
  }

  /** Unread notices of the company. */
  get messageCount() {
    return this.#messageCount
  }

  set messageCount(count: number) {
    if (count === this.#messageCount) return
    this.#messageCount = count
    this.notifyListeners()
  }

  override notifyListeners() {
    profileUtils.persist()
    super.notifyListeners()
  }

  changeCompany(changed: Company) {
    this.freshness.renew()
    profileUtils.profile.company = { ...this.company, ...changed }
    this.notifyListeners()
  }

  changeUser(changed: User) {
    profileUtils.profile.user = { ...this.user, ...changed }
    this.notifyListeners()
  }

  /** The user's own store and the one they work in are known by name here. */
  renameStore(id: number, name: string) {
    const renamed = (store?: StoreReference) => (store?.id === id ? { ...store, name } : store)
    profileUtils.profile.store = renamed(profileUtils.profile.store)
    this.#currentStore = renamed(this.#currentStore)
    this.notifyListeners()
  }

  /** Takes over what the service says of the signed-in user. */
  async setProfileFromApi(info: InfoResponseContent, lastLogin: string | undefined) {
    const { system, user, company } = info
    const { currentStore } = this
    const ownStore = user && { id: user.storeId, name: user.storeName }
    const known: Profile = {
      system,
      user,
      company: company && companyFromApi(company),
      store: ownStore,
      lastLogin,
    }
    if (company?.code !== this.company?.code) sendings.forget()
    // Before anything else is asked for: what is saved meanwhile is newer.
    Object.assign(profileUtils.profile, known)
    // Loaded only now: the sign-in has no use for it.
    const { storeUtils } = await import('#/common/reference/store-utils')
    const switched = user && (await storeUtils.store(user.switchedStoreId))
    // A switch made meanwhile is newer, too.
    if (currentStore === this.currentStore) this.#workIn(switched ?? ownStore)
    this.notifyListeners()
  }

  /** Asks the service again who is signed in, and where they work. */
  async refresh() {
    const ask = async () => this.setProfileFromApi(await userApi.info(), this.lastLogin)
    // Whoever calls this waits for it, though home may be out of sight.
    await this.freshness.askAnew(() => askingNow(ask))
  }

  /** The same without a word: nobody has asked, and a form that is open must not give way to the sign-in. */
  readonly follow = () => this.refresh().catch(() => {})

  /** The service answers with the orders and the money of that store. */
  #workIn(store: StoreReference | undefined) {
    const isSwitch = this.#currentStore && this.#currentStore.id !== store?.id
    this.#currentStore = store
    if (isSwitch) changes.discard('orders', 'finances')
  }
}

export const profileNotifier = new ProfileChangeNotifier()

/** What "the current store" means everywhere: the one switched to, else the user's own. */
export function workingStore(): StoreReference | undefined {
  return profileNotifier.currentStore ?? profileUtils.profile.store
}

const companyFromApi = (info: NonNullable<InfoResponseContent['company']>): Company => ({
  ...plainLayout,
  unionLimit: -1,
  realNameStatus: RealNameStatus.unreal,
  hasEcontracts: false,
  econtractLeftCount: 0,
  econtractUsedCount: 0,
  ...info,
  wxShare: {
    showAuntieJob: false,
    enabledInterviewImage: false,
    enabledEvaluationDesc: false,
    enabledMicroSiteDesc: false,
    ...info.wxShare,
  },
})
