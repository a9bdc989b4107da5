import { isNative } from '#/platform/platform'
import { pushClient } from './push'

/** Takes the number off the app's icon. */
export async function removeBadge() {
  if (!isNative) {
    await navigator.clearAppBadge?.()
    return
  }
  const { Badge } = await import('@capawesome/capacitor-badge')
  await Promise.all([Badge.clear(), pushClient.clearBadge()])
}
