import { isIos, isNative } from '#/platform/platform'

/**
 * Leads to the app's newest version. On Android its package is loaded and installed, and
 * `onProgress` told how much of it has arrived, from 0 to 1; without an address, and on iPhones,
 * the store opens. A browser opens the address.
 */
export async function installUpdate(
  address: string | undefined,
  onProgress: (part: number) => void,
) {
  if (!isNative) {
    if (address) window.open(address, '_blank', 'noopener')
    return
  }
  const { installPackage, openStore } = await import('./update-device')
  await (address && !isIos ? installPackage(address, onProgress) : openStore())
}
