import { isNative } from '#/platform/platform'

/**
 * Opens an address in the app that it belongs to, such as the dialler. False when no app takes it.
 * A browser never tells, so there nothing is opened.
 */
export async function launch(address: string): Promise<boolean> {
  if (!isNative) return false
  const { AppLauncher } = await import('@capacitor/app-launcher')
  // An iPhone fails for what it does not take for an address, such as a number with a blank in it.
  return AppLauncher.openUrl({ url: address }).then(
    ({ completed }) => completed,
    () => false,
  )
}
