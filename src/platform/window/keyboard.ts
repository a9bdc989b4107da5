import { isIos, isNative } from '#/platform/platform'

/**
 * Keeps in `--keyboard` how much of the page lies under the on-screen keyboard, so that what stands
 * at the bottom stands on it. Only iPhones need it: others make the page smaller themselves.
 */
export async function listenToKeyboard() {
  if (!isNative) {
    listenToViewport()
    return
  }
  if (!isIos) return
  const { Keyboard, KeyboardResize } = await import('@capacitor/keyboard')
  await Keyboard.setResizeMode({ mode: KeyboardResize.None })
  await Keyboard.addListener('keyboardWillShow', ({ keyboardHeight }) => cover(keyboardHeight))
  await Keyboard.addListener('keyboardWillHide', () => cover(0))
}

function listenToViewport() {
  const viewport = globalThis.visualViewport
  viewport?.addEventListener('resize', () => {
    // A page zoomed into is not covered.
    const seen = Math.round(viewport.height * viewport.scale)
    cover(Math.max(0, document.documentElement.clientHeight - seen))
  })
}

function cover(height: number) {
  document.documentElement.style.setProperty('--keyboard', `${height}px`)
  if (!height) return
  // The system pushes the whole page up to show the field; instead, the field's own page scrolls.
  scrollTo(0, 0)
  document.activeElement?.scrollIntoView({ block: 'nearest' })
}
