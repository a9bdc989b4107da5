import { webAddress } from '#/common/navigation/web-address'
import { WebScreen } from '#/widgets/web/web-screen'

export function PrivacyRoute() {
  return <WebScreen title="隐私政策和用户协议" address={webAddress('/html/service.html')} />
}
