import { isNative } from '#/platform/platform'

/** Tells whenever the app comes into sight or leaves it. Gives the function that ends this. */
export function listenToAppState(onChange: (isActive: boolean) => void): () => void {
  if (!isNative) {
    const tell = () => onChange(!document.hidden)
    // Unit tests have none.
    globalThis.document?.addEventListener('visibilitychange', tell)
    return () => document.removeEventListener('visibilitychange', tell)
  }
  const listening = import('@capacitor/app').then(({ App }) =>
    App.addListener('appStateChange', ({ isActive }) => onChange(isActive)),
  )
  return () => void listening.then(listener => listener.remove())
}
