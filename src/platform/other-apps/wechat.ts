import { isIos, isNative } from '#/platform/platform'
import { standIn } from '#/platform/stand-in'
import { payInBrowser } from './cashier'

/** A chat, or the page that all friends see. */
export const scenes = { session: 0, timeline: 1 } as const
export type Scene = keyof typeof scenes

/** Which state of a mini-program is opened. */
export const miniProgramVersions = { release: 0, test: 1, preview: 2 } as const
export type MiniProgramVersion = keyof typeof miniProgramVersions

export interface Message {
  scene: number
  type: 'text' | 'link' | 'image' | 'miniprogram'
  text?: string
  title?: string
  description?: string
  link?: string
  imageUrl?: string
  thumbUrl?: string
  miniProgramUsername?: string
  miniProgramPath?: string
  miniProgramWebPageUrl?: string
}

/** What WeChat can be asked for. What it or its user refuses fails. */
export interface WeChatRequests {
  share(message: Message): Promise<void>
  openMiniProgram(program: { username: string; path: string; type?: number }): Promise<unknown>
  sendPaymentRequest(order: {
    partnerId: string
    prepayId: string
    package: string
    nonceStr: string
    timeStamp: string
    sign: string
  }): Promise<void>
}

const browserSide: WeChatRequests = {
  share: message =>
    standIn({
      app: '微信',
      action: message.scene === scenes.timeline ? '分享到朋友圈' : '发送给朋友',
      title: message.type === 'text' ? undefined : message.title,
      text: message.text ?? message.description,
      address: message.link ?? message.miniProgramPath,
      picture: message.imageUrl ?? message.thumbUrl,
    }),
  openMiniProgram: ({ path }) => standIn({ app: '微信', action: '打开小程序', address: path }),
  async sendPaymentRequest({ prepayId }) {
    const outcome = await payInBrowser('微信', prepayId)
    if (outcome !== 'paid') throw new Error(`The payment ${outcome}`)
  },
}

/** A build may go without WeChat, or without the address that only iPhones need for it. */
const needed = isIos ? /WECHAT/ : /WECHAT_APP_ID/
export const canPayWithWeChat = !isNative || !needed.test(import.meta.env.VITE_PHONE_WITHOUT)

/** Says whether WeChat took what it was asked for, in the name of this app or of `appId`. */
export async function askWeChat(
  request: (weChat: WeChatRequests) => Promise<unknown>,
  appId?: string,
) {
  try {
    if (isNative) await (await import('./wechat-device')).askDevice(request, appId)
    else await request(browserSide)
    return true
  } catch {
    return false
  }
}
