import { CapacitorWechat } from '@capgo/capacitor-wechat'
import { untilBack } from './until-back'
import type { WeChatRequests } from './wechat'

const { VITE_WECHAT_APP_ID: ownId, VITE_WECHAT_UNIVERSAL_LINK: universalLink } = import.meta.env

let registeredId: string | undefined

/** Each request goes out in the name of the app that was made known to WeChat last. */
export async function askDevice(
  request: (weChat: WeChatRequests) => Promise<unknown>,
  id?: string,
) {
  const appId = id || ownId
  if (appId !== registeredId) {
    registeredId = undefined
    await CapacitorWechat.initialize({ appId, universalLink })
    registeredId = appId
  }
  // Who stays in WeChat, or comes back without its button, brings no answer.
  await untilBack(() => request(CapacitorWechat))
}
