import { isNative } from '#/platform/platform'

/**
 * Opens an address in the app that it belongs to, such as the dialler. False when no app takes it.
 * A browser never tells, so there nothing is opened.
 */
export async function launch(address: string): Promise<boolean> {
  if (!isNative) return false
  const { AppLauncher } = await import('@capacitor/app-launcher')
  return (await AppLauncher.openUrl({ url: address })).completed
}
