import { storeUtils } from '#/common/reference/store-utils'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { profileUtils } from '#/common/session/profile-utils'
import { askPush } from '#/platform/notices/push'

/** Subscribes the phone to the push messages for the company, the role, these stores and the user. */
export function setPushTags(storeIds: (number | undefined)[]) {
  // The home screen may still have been loading when its user signed out.
  if (!profileUtils.profile.token) return
  const { company, user } = profileNotifier
  const tags = [
    `COMPANY_${company?.code}`,
    `ROLE_${user?.role?.code}`,
    ...storeIds.map(id => `STORE_${id}`),
    `USER_${user?.unicode}`,
  ]
  void askPush(client => client.setTags(tags))
}

/** The same for all stores of the company. */
export async function subscribeToStores() {
  const stores = await storeUtils.stores()
  setPushTags(stores.map(store => store.id))
}
