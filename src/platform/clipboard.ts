/*
 * Puts text on the clipboard, through the browser or, in the native app, through a plugin that is
 * loaded only there.
 */
import { isNative } from './platform'

export async function writeToClipboard(text: string) {
  if (!isNative) return navigator.clipboard.writeText(text)
  const { Clipboard } = await import('@capacitor/clipboard')
  await Clipboard.write({ string: text })
}
