import { webAddress } from '#/common/navigation/web-address'
import { profileNotifier } from '#/common/session/profile-change-notifier'

/** The web page of an auntie's resume, which names the signed-in user as who to ask. */
export function resumeAddress(unicode: string) {
  const { company, user } = profileNotifier
  return webAddress('/webapp/#/auntie/detail', unicode, company?.code, user?.unicode)
}
