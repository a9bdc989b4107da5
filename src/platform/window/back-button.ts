import { isNative } from '#/platform/platform'

/**
 * Calls `back` on each press of the phone's or the browser's back button. It answers false when
 * there is nothing left to go back from; then the app goes to the background, or its page is left.
 */
export async function listenToBackButton(back: () => boolean) {
  if (!isNative) {
    listenToHistory(back)
    return
  }
  const { App } = await import('@capacitor/app')
  await App.addListener('backButton', () => {
    if (!back()) void App.minimizeApp()
  })
}

/**
 * A browser only tells of back presses while it has entries of ours to go back through. So the
 * history is a reserve of presses, filled again as they are used, and says nothing about our pages.
 */
function listenToHistory(back: () => boolean) {
  const reserve = 20
  let at = 0
  const readPlace = () => {
    at = history.state?.at ?? 0
  }
  // Browsers skip entries that were made without a tap or a key.
  const fill = () => {
    while (at < reserve) history.pushState({ at: ++at }, '')
  }

  readPlace()
  addEventListener('pageshow', readPlace)
  addEventListener('click', fill, { capture: true })
  addEventListener('keydown', fill, { capture: true })
  addEventListener('popstate', ({ state }) => {
    const to = state?.at ?? 0
    const presses = at - to
    at = to
    for (let press = 0; press < presses; press++) {
      if (!back()) {
        at = 0
        // Before the first entry lies what was open before the app, if anything was.
        if (to) addEventListener('popstate', () => history.back(), { once: true })
        history.go(-to || -1)
        return
      }
    }
    if (presses > 0 && at < reserve / 2) history.go(reserve - at)
  })
}
