const webSchemes = ['http:', 'https:', 'file:', 'chrome:', 'data:', 'javascript:', 'about:']

/** What a web page shows itself. Any other address belongs to another app. */
export function isWebAddress(address: string) {
  return webSchemes.includes(new URL(address).protocol)
}

/**
 * Keeps the page in a frame from going to addresses of other apps, and tells of them. Pages of
 * foreign hosts cannot be watched; browsers and Android open the other app from there themselves.
 */
export function listenToLeaving(frame: HTMLIFrameElement, onLeave: (address: string) => void) {
  const watch = () => {
    try {
      frame.contentWindow?.navigation.addEventListener('navigate', event => {
        if (isWebAddress(event.destination.url)) return
        event.preventDefault()
        onLeave(event.destination.url)
      })
    } catch {
      // A foreign host, or an old browser.
    }
  }
  frame.addEventListener('load', watch)
  return () => frame.removeEventListener('load', watch)
}
