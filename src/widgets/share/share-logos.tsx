import Aperture from '~icons/ph/aperture'
import Bug from '~icons/ph/bug-duotone'
import ChatText from '~icons/ph/chat-centered-text-fill'
import Download from '~icons/ph/download-simple-bold'
import LinkIcon from '~icons/ph/link-bold'
import QrCode from '~icons/ph/qr-code-bold'
import TextIcon from '~icons/ph/text-t-bold'
import WeChat from '~icons/simple-icons/wechat'

/** What the ways to share look like, wherever they are offered. */
export const shareLogos = {
  session: <WeChat className="size-8 text-[#07c160]" />,
  timeline: (
    <span className="rounded-full bg-[conic-gradient(#fa5151,#ffc300,#91d300,#07c160,#10aeff,#6467f0,#fa5151)]">
      <Aperture className="size-8 text-card" />
    </span>
  ),
  sms: <ChatText className="size-8 text-[#ffc107]" />,
  qrcode: <QrCode className="size-8 text-[#ffc107]" />,
  album: <QrCode className="size-8 text-success" />,
  download: <Download className="size-8 text-success" />,
  link: <LinkIcon className="size-8 text-link" />,
  text: <TextIcon className="size-8 text-link" />,
  debug: <Bug className="size-8 text-danger" />,
}
