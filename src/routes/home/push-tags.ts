import { profileNotifier } from '#/common/session/profile-change-notifier'
import { askPush } from '#/platform/notices/push'

/** Subscribes the phone to the push messages for the company, the role, these stores and the user. */
export function setPushTags(storeIds: (number | undefined)[]) {
  const { company, user } = profileNotifier
  const tags = [
    `COMPANY_${company?.code}`,
    `ROLE_${user?.role?.code}`,
    ...storeIds.map(id => `STORE_${id}`),
    `USER_${user?.unicode}`,
  ]
  void askPush(client => client.setTags(tags))
}
