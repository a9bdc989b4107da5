import { webAddress } from '#/common/web-address'
import { WebScreen } from '#/widgets/web-screen'

export function PrivacyRoute() {
  return <WebScreen title="隐私政策和用户协议" address={webAddress('/html/service.html')} />
}
