import { isNative } from '#/platform/platform'

/** Ends the app. A page cannot end itself, so a browser is left with an empty one. */
export async function exitApp() {
  if (isNative) {
    const { App } = await import('@capacitor/app')
    await App.exitApp()
  }
  document.body.replaceChildren()
}
