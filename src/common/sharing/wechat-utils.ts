import { dataUrl } from '#/base/pictures/data-url'
import { reencode } from '#/base/pictures/reencode'
import { cutToBytes } from '#/base/texts'
import { webAddress } from '#/common/navigation/web-address'
import { getNetworkImageData } from '#/common/pictures/picture-cache'
import type { WeChatPayData } from '#/models/api/payment/wechatpay-data'
import {
  askWeChat,
  type Message,
  type MiniProgramVersion,
  miniProgramVersions,
  type Scene,
  scenes,
} from '#/platform/other-apps/wechat'
import { isAndroid } from '#/platform/platform'

const {
  VITE_MINI_PROGRAM_LAUNCHER: launcher,
  VITE_MINI_PROGRAM_INTERVIEW: interview,
  VITE_MINI_PROGRAM_COURSE: course,
} = import.meta.env

export const miniPrograms = { launcher, interview, course }

interface Card {
  title?: string
  description?: string
  /** From `getWeChatImage`. */
  thumbnail?: string
}

/** What the app asks of WeChat. Each says whether WeChat took it. */
export const weChatUtils = {
  shareText: (text: string, scene: Scene = 'session') =>
    share({ type: 'text', text, title: text, description: text, scene: scenes[scene] }),

  shareLink: (
    link: string,
    { title, description = link, thumbnail, scene = 'session' }: Card & { scene?: Scene },
  ) =>
    share({
      type: 'link',
      link,
      title,
      description,
      thumbUrl: thumbnail,
      scene: scenes[scene],
    }),

  shareBinaryImage: async (
    image: Blob,
    { title, description, scene = 'session' }: Omit<Card, 'thumbnail'> & { scene?: Scene } = {},
  ) =>
    share({
      type: 'image',
      imageUrl: await dataUrl(isAndroid ? await fitForAndroid(image).catch(() => image) : image),
      title,
      description,
      scene: scenes[scene],
    }),

  shareTrainingCourse: (path: string, card: Card) => shareMiniProgram(course, path, card),

  shareVideoInterview: (roomid: number, listid: number, card: Card) =>
    shareMiniProgram(interview, interviewPath(roomid, listid), card),

  launchVideoInterview: (roomid: number, listid: number, mastersign: string) =>
    openMiniProgram(interview, `${interviewPath(roomid, listid)}&mastersign=${mastersign}`),

  launchCreateContract: (unicode: string, companyCode: string) =>
    openMiniProgram(
      launcher,
      `/pages/launcher/create-contract?contract_unicode=${unicode}&company_unicode=${companyCode}`,
    ),

  launchEcontractDetails: (unicode: string) =>
    openMiniProgram(launcher, `/pages/launcher/econtract-details?econtract_unicode=${unicode}`),

  launchQiyeRealName: (unicode: string, type: number) =>
    openMiniProgram(
      launcher,
      `/pages/launcher/qiye-realname?unicode=${unicode}&unicode_type=${type}`,
    ),

  launchMiniProgram: (username: string, path: string, version: MiniProgramVersion) =>
    askWeChat(weChat =>
      weChat.openMiniProgram({ username, path, type: miniProgramVersions[version] }),
    ),

  pay: (order: WeChatPayData) =>
    askWeChat(
      weChat =>
        weChat.sendPaymentRequest({
          partnerId: order.partnerId ?? '',
          prepayId: order.prepayId ?? '',
          package: order.package ?? '',
          nonceStr: order.nonceStr ?? '',
          timeStamp: String(order.timeStamp ?? ''),
          sign: order.sign ?? '',
        }),
      order.appId,
    ),
}

/** WeChat refuses a message with longer ones. */
const share = (message: Message) =>
  askWeChat(weChat =>
    weChat.share({
      ...message,
      title: cutToBytes(message.title, 512),
      description: cutToBytes(message.description, 1024),
    }),
  )

/** The first of these pictures that can be had, as small as WeChat wants it. */
export async function getWeChatImage(...addresses: (string | undefined)[]) {
  const cover = { width: 150, height: 150 }
  for (const address of addresses) {
    const image = address && (await getNetworkImageData(address))
    const small = image && (await reencode(image, 'image/jpeg', 80, { cover }).catch(() => {}))
    if (small) return dataUrl(small)
  }
  return undefined
}

/**
 * Android loses a message of more than half a megabyte on its way to another app, and WeChat's library
 * makes such a JPEG of any picture. The rest is for the thumbnail and the texts.
 */
async function fitForAndroid(image: Blob) {
  for (let side = 1440; ; side *= 0.8) {
    const jpeg = await reencode(image, 'image/jpeg', 85, { cover: { width: side, height: side } })
    if (jpeg.size <= 450_000) return jpeg
  }
}

const interviewPath = (roomid: number, listid: number) =>
  `/pages/index/index?roomID=${roomid}&listID=${listid}`

function shareMiniProgram(username: string, path: string, card: Card) {
  return share({
    type: 'miniprogram',
    miniProgramUsername: username,
    miniProgramPath: path,
    // For those whose WeChat is too old for it.
    miniProgramWebPageUrl: webAddress('/html/blank.html'),
    title: card.title,
    description: card.description,
    thumbUrl: card.thumbnail,
    scene: scenes.session,
  })
}

const openMiniProgram = (username: string, path: string) =>
  askWeChat(weChat => weChat.openMiniProgram({ username, path }))
