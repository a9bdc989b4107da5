import type { ReactElement } from 'react'
import { withAppVersion } from '#/common/navigation/web-address'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { ShareButton } from '#/widgets/controls/bar-buttons'
import { TabbedScreen } from '#/widgets/frame/tabbed-screen'
import { shareUrl } from '#/widgets/share/common-share-route'
import { WebFrame } from '#/widgets/web/web-frame'

interface ShopScreenProps {
  titles: readonly [buy: string, history: string, help: string]
  initialIndex?: number
  buy: ReactElement
  history: ReactElement
  /** The web page of the last tab, and the words with which it is shared. */
  help: { address: string; title: string; description: string }
}

/** Where the agency buys something for its aunties, finds what it has bought, and reads about it. */
export function ShopScreen({ titles, initialIndex, buy, history, help }: ShopScreenProps) {
  const share = () =>
    shareUrl({
      actions: ['session', 'timeline', 'sms', 'clipboard'],
      smsContent: help.description + help.address,
      wxUrl: help.address,
      wxTitle: help.title,
      wxDescription: help.description,
      wxUrlImage: profileNotifier.company?.logoImage,
    })

  return (
    <TabbedScreen
      titles={titles}
      initialIndex={initialIndex}
      actions={<ShareButton onPressed={share} />}
    >
      {buy}
      {history}
      <WebFrame title={titles[2]} address={withAppVersion(help.address)} />
    </TabbedScreen>
  )
}
