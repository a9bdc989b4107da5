import { useState } from 'react'
import { withAppVersion } from '#/common/navigation/web-address'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { micrositeAddress } from '#/domains/promotion/sender'
import { ShareButton } from '#/widgets/controls/bar-buttons'
import { shareUrl } from '#/widgets/share/common-share-route'
import { WebScreen } from '#/widgets/web/web-screen'

/** The agency's micro-site as its visitors see it, and the ways to pass it on. */
export function MicrositeRoute() {
  const [address] = useState(micrositeAddress)
  return (
    <WebScreen
      title="微网站预览"
      address={withAppVersion(address)}
      actions={<ShareButton onPressed={() => shareMicrosite(address)} />}
    />
  )
}

function shareMicrosite(address: string) {
  const { company } = profileNotifier
  const text = recommendation()
  return shareUrl({
    actions: ['session', 'timeline', 'sms', 'album', 'clipboard'],
    wxUrl: address,
    wxTitle: company?.shortName,
    wxDescription: text,
    wxUrlImage: company?.logoImage,
    hasQrcodeLogo: false,
    smsContent: text + address,
    copiesFailedSms: false,
    albumCaption: '保存微网站\n二维码',
    copyCaption: '复制微网站\n链接',
  })
}

function recommendation() {
  const { company, user } = profileNotifier
  const { shortName = '', address = '', wxShare } = company ?? {}
  if (wxShare?.enabledMicroSiteDesc) return wxShare.microSiteDesc ?? ''
  return `推荐一家不错的家政公司，${shortName}，地址在${address}，电话是${user?.mobile ?? ''}，我们一直在他们家找阿姨，阿姨很棒，服务靠谱！`
}
