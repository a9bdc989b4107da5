import type { ReactNode } from 'react'
import { pushPopup } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { paintQrcode } from '#/common/pictures/qrcode-painter'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { copyText } from '#/common/sharing/copy-text'
import { closeOnceSaved, closeOnceShared } from '#/common/sharing/share-outcome'
import { smsLink } from '#/common/sharing/sms-link'
import { getWeChatImage, weChatUtils } from '#/common/sharing/wechat-utils'
import { launch } from '#/platform/other-apps/launcher'
import type { Scene } from '#/platform/other-apps/wechat'
import { useLayer } from '#/widgets/frame/use-layer'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import home from './home.png'
import { type LogoCell, LogoPanel } from './logo-panel'
import { shareLogos } from './share-logos'

/** `qrcode` sends the link as a QR code, `album` saves that. */
export type ShareAction = 'session' | 'timeline' | 'sms' | 'qrcode' | 'album' | 'clipboard'

/** What the panel is told, whatever it passes on. */
interface PanelOptions {
  actions: readonly ShareAction[]
  smsContent?: string
  /** Unless false, a text message that cannot be opened goes to the clipboard. */
  copiesFailedSms?: boolean
  albumCaption?: string
}

interface LinkToShare extends PanelOptions {
  wxUrl: string
  wxTitle?: string
  wxDescription?: string
  wxUrlImage?: string
  /** Unless false, that picture also stands in the middle of the QR code. */
  hasQrcodeLogo?: boolean
  /** Unless false, a link without a picture gets the app's own. */
  hasThumbnail?: boolean
  copyCaption?: string
  /** What developers can copy, if not all of the above. */
  debugText?: string
}

/** Offers ways to pass a link on. */
export function shareUrl({
  wxUrl,
  wxTitle,
  wxDescription,
  wxUrlImage,
  hasQrcodeLogo = true,
  hasThumbnail = true,
  copyCaption = '复制链接',
  debugText,
  ...panel
}: LinkToShare) {
  // Loads while the user chooses.
  const thumbnail = hasThumbnail ? getWeChatImage(wxUrlImage, home) : undefined
  return open({
    ...panel,
    copied: wxUrl,
    qrcodeLogo: hasQrcodeLogo ? wxUrlImage : undefined,
    copying: [copyCaption, shareLogos.link, '复制链接成功'],
    debugText:
      debugText ?? [wxTitle, wxDescription, wxUrlImage, smsLink(panel.smsContent), wxUrl].join(' '),
    shareToWeChat: async scene =>
      weChatUtils.shareLink(wxUrl, {
        title: wxTitle,
        description: wxDescription,
        thumbnail: thumbnail && (await runWithOverlay('加载中...', thumbnail)),
        scene,
      }),
  })
}

interface TextToShare {
  actions: readonly Exclude<ShareAction, 'qrcode' | 'album'>[]
  text: string
  title?: string
}

/** Offers ways to pass a text on. */
export function shareText({ actions, text, title }: TextToShare) {
  return open({
    title: title && <p className="px-4 py-3 text-center text-hint">{title}</p>,
    actions,
    smsContent: text,
    copied: text,
    copying: ['复制', shareLogos.text, '复制成功'],
    debugText: text,
    shareToWeChat: scene => weChatUtils.shareText(text, scene),
  })
}

interface CommonShareRouteProps extends PanelOptions {
  title?: ReactNode
  copied: string
  copying: [caption: string, logo: ReactNode, toast: string]
  debugText: string
  shareToWeChat: (scene: Scene) => Promise<boolean>
  /** Address of the picture in the middle of the QR code. */
  qrcodeLogo?: string
}

const open = (props: CommonShareRouteProps) => pushPopup(<CommonShareRoute {...props} />)

function CommonShareRoute({
  title,
  actions,
  smsContent,
  copiesFailedSms = true,
  copied,
  copying: [copyCaption, copyLogo, copiedText],
  debugText,
  shareToWeChat,
  qrcodeLogo,
  albumCaption = '保存二维码',
}: CommonShareRouteProps) {
  const { close } = useLayer()

  const onShareToWX = (scene: Scene) => closeOnceShared(shareToWeChat(scene), close)

  const drawQrcode = () => runWithOverlay('加载中...', paintQrcode(copied, qrcodeLogo))

  async function onShareQrcode() {
    const qrcode = await drawQrcode()
    if (qrcode) await closeOnceShared(weChatUtils.shareBinaryImage(qrcode), close)
  }

  async function onSaveQrcode() {
    const qrcode = await drawQrcode()
    if (qrcode) await closeOnceSaved(qrcode, close)
  }

  async function onSms() {
    if (await launch(smsLink(smsContent))) {
      showToast('发送短信成功')
      close()
    } else if (copiesFailedSms) {
      await copyText(smsContent, '发送短信失败，\n已复制内容，请手动粘贴发送！')
    } else {
      showToast('发送短信失败')
    }
  }

  async function onCopy(text: string, message: string) {
    if (await copyText(text, message)) close()
  }

  const cells: (LogoCell & { action?: ShareAction })[] = [
    {
      action: 'session',
      caption: '微信好友',
      logo: shareLogos.session,
      onPressed: () => onShareToWX('session'),
    },
    {
      action: 'timeline',
      caption: '微信朋友圈',
      logo: shareLogos.timeline,
      onPressed: () => onShareToWX('timeline'),
    },
    { action: 'sms', caption: '短信', logo: shareLogos.sms, onPressed: onSms },
    {
      action: 'qrcode',
      caption: '分享二维码',
      logo: shareLogos.qrcode,
      onPressed: onShareQrcode,
    },
    { action: 'album', caption: albumCaption, logo: shareLogos.album, onPressed: onSaveQrcode },
    {
      action: 'clipboard',
      caption: copyCaption,
      logo: copyLogo,
      onPressed: () => onCopy(copied, copiedText),
    },
    {
      caption: '[调试]复制',
      logo: shareLogos.debug,
      onPressed: () => onCopy(debugText, '复制成功'),
    },
  ]
  const { debugMode } = profileNotifier
  return (
    <LogoPanel
      label="分享"
      title={title}
      cells={cells.filter(({ action }) => (action ? actions.includes(action) : debugMode))}
    />
  )
}
