import { JPush, type JPushPlugin, type SetTagsOptions } from 'capacitor-plugin-jpush'
import { isIos } from '#/platform/platform'

/** Android has only this one and iOS only `addTags`, which does the same. The types know only that. */
const android = JPush as JPushPlugin & { setTags(options: SetTagsOptions): Promise<void> }

export const device = {
  async start() {
    await JPush.startJPush()
    // The app does not wait for the user's answer; on Android none comes if it was given before.
    JPush.requestPermissions().catch(() => {})
  },
  setTags: (tags: string[]) => (isIos ? JPush.addTags({ tags }) : android.setTags({ tags })),
  clearBadge: () => JPush.setBadgeNumber({ badge: 0 }),
  cleanTags: () => JPush.cleanTags(),
  getRegistrationID: async () => (await JPush.getRegistrationID()).registrationId,
}
