type Platform = 'android' | 'ios' | 'web'

interface Bridge {
  getPlatform(): Platform
  PluginHeaders?: { name: string }[]
}

/** The bridge of the phone's wrapper, which it puts there before the app loads. */
const bridge = (globalThis as { Capacitor?: Bridge }).Capacitor

/** Only on a phone are its plugins there; a browser stands in for them. */
export const isNative = bridge !== undefined && bridge.getPlatform() !== 'web'

/** Whether the native side was built with it. */
export const hasPlugin = (name: string) =>
  Boolean(bridge?.PluginHeaders?.some(plugin => plugin.name === name))

/** "?platform=ios" shows in a browser what an iPhone shows. */
const asked = new URLSearchParams(globalThis.location?.search).get('platform') as Platform | null

const platform: Platform = asked ?? bridge?.getPlatform() ?? 'web'
export const isIos = platform === 'ios'
export const isAndroid = platform === 'android'

/** How things look: on an iPhone's browser like on an iPhone, else like on Android. */
export const look: 'ios' | 'material' =
  isIos || (platform === 'web' && /iPhone|iPad/.test(globalThis.navigator?.userAgent))
    ? 'ios'
    : 'material'

/** Whether the app has its dark colours at the moment. */
export const isDark = () => document.documentElement.classList.contains('dark')
