import { withAppVersion } from '#/common/navigation/web-address'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { type ShareAction, shareUrl } from '#/widgets/share/common-share-route'
import { WebScreen } from './web-screen'

interface WebPageRouteProps {
  pageUrl: string
  pageTitle: string
  /** Without any the page is not for sharing. */
  shareActions?: readonly ShareAction[]
  shareTitle?: string
  shareDescription?: string
  shareSmsText?: string
}

/** A page of the service's web host, or of whoever advertises. */
export function WebPageRoute({
  pageUrl,
  pageTitle,
  shareActions: actions = [],
  shareTitle,
  shareDescription,
  shareSmsText,
}: WebPageRouteProps) {
  const onShare = () =>
    shareUrl({
      actions,
      smsContent: shareSmsText,
      wxUrl: pageUrl,
      wxTitle: shareTitle,
      wxDescription: shareDescription,
      wxUrlImage: profileNotifier.company?.logoImage,
    })

  return (
    <WebScreen
      title={pageTitle}
      address={withAppVersion(pageUrl)}
      onShare={actions.length > 0 ? onShare : undefined}
    />
  )
}
