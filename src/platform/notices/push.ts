import { isNative } from '#/platform/platform'

/** None in a browser, which gets no push messages. */
const device = async () => (isNative ? (await import('./push-device')).device : undefined)

let tags: readonly string[] = []

export const pushClient = {
  /** With the key of the phone's project. Asks for permission where the system wants it. */
  start: async () => (await device())?.start(),

  getRegistrationID: async () => (await device())?.getRegistrationID(),

  /** In place of those that it had. */
  async setTags(wanted: string[]) {
    await (await device())?.setTags(wanted)
    tags = wanted
  },

  async cleanTags() {
    await (await device())?.cleanTags()
    tags = []
  },

  /** Else the next message brings the old number back, and one more. */
  clearBadge: async () => (await device())?.clearBadge(),

  /** Those that were set last in this run: the plugin cannot ask the push service for them. */
  getAllTags: async () => ({ tags }),
}

/** For what nobody waits for: a phone without push messages works all the same. */
export async function askPush(request: (client: typeof pushClient) => Promise<void>) {
  await request(pushClient).catch(error => console.warn('Push messages', error))
}
