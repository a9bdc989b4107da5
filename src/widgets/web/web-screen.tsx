import { type ReactNode, useState } from 'react'
import { httpAddress } from '#/base/http-address'
import { useNotifier } from '#/base/state/use-notifier'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { isNative } from '#/platform/platform'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { ReloadButton } from '#/widgets/controls/bar-buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { Screen } from '#/widgets/frame/screen'
import { WebFrame } from './web-frame'
import { WebViewPage } from './web-view-page'

interface WebScreenProps {
  title: string
  address: string
  onShare?: () => void
  /** Stand behind the button that reloads. */
  actions?: ReactNode
}

/**
 * A screen that shows a web page, and loads it again when asked to. On a phone that is the system's
 * web view, unless the screen has `actions`, which only the app can draw.
 */
export function WebScreen(props: WebScreenProps) {
  if (!httpAddress(props.address)) return <RefusedScreen title={props.title} />
  return isNative && !props.actions ? <WebViewPage {...props} /> : <FramedScreen {...props} />
}

function RefusedScreen({ title }: { title: string }) {
  return (
    <Screen header={<AppBar centerTitle title={title} />}>
      <p className="m-auto p-8 pb-40 text-hint">网址无效，无法打开</p>
    </Screen>
  )
}

function FramedScreen({ title, address, onShare, actions }: WebScreenProps) {
  const [visit, setVisit] = useState(0)
  const debugMode = useNotifier(profileNotifier, ({ debugMode }) => debugMode)

  return (
    <Screen
      header={
        <AppBar
          centerTitle
          title={
            <div className="w-screen max-w-full text-center">
              <AutoSizeText>{title}</AutoSizeText>
            </div>
          }
          actions={
            <>
              <ReloadButton onPressed={() => setVisit(visit + 1)} />
              {actions}
            </>
          }
        />
      }
      footer={onShare && <BottomButton onPressed={onShare}>分享{title}</BottomButton>}
    >
      {debugMode && (
        <input readOnly aria-label="网址" className="shrink-0 bg-card p-2" value={address} />
      )}
      <WebFrame key={visit} title={title} address={address} />
    </Screen>
  )
}
