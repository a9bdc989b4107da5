import { askPush } from '#/platform/push'
import { isDebug } from './global'

/** Only once the user has agreed to the privacy terms. */
export function configurePush() {
  return askPush(async client => {
    await client.setup({
      appKey: import.meta.env.VITE_PUSH_KEY,
      channel: 'developer-default',
      isProduction: !isDebug,
      isDebug,
    })
    await client.applyPushAuthority({ sound: true, alert: true, badge: true })
  })
}
