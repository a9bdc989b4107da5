import { registerPlugin } from '@capacitor/core'
import type { WeChatRequests } from './wechat'

interface WeChatPlugin extends WeChatRequests {
  initialize(options: { appId: string; universalLink: string }): Promise<void>
}

const plugin = registerPlugin<WeChatPlugin>('CapacitorWechat')
let registration: Promise<void> | undefined

/** The app makes itself known to WeChat before its first request. */
export async function askDevice(request: (weChat: WeChatRequests) => Promise<unknown>) {
  registration ??= plugin.initialize({
    appId: import.meta.env.VITE_WECHAT_APP_ID,
    universalLink: import.meta.env.VITE_WECHAT_UNIVERSAL_LINK,
  })
  await registration
  await request(plugin)
}
