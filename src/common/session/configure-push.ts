import { askPush } from '#/platform/notices/push'

/** Only once the user has agreed to the privacy terms. */
export function configurePush() {
  return askPush(client => client.start())
}
