import { useEffect, useRef, useState } from 'react'
import { pushPage } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { listenToLeaving } from '#/platform/network/web-navigation'
import { launch } from '#/platform/other-apps/launcher'
import { isNative } from '#/platform/platform'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { FailureView, LoadingView } from '#/widgets/frame/load-view'
import { WebViewPage } from './web-view-page'

interface WebFrameProps {
  address: string
  title: string
}

/**
 * A web page between the app's own bars, in a browser and on a phone alike: menus and sheets can lie
 * above a frame, as they cannot above the phone's own web view. Another `key` loads it again.
 */
export function WebFrame({ address, title }: WebFrameProps) {
  // Without a network the frame would show a page of the browser's.
  const [isOnline, setOnline] = useState(navigator.onLine)
  const isRefused = useRefusal(address)

  if (!isOnline) return <FailureView onRetry={() => setOnline(navigator.onLine)} />
  if (!isRefused) return <Frame address={address} title={title} />
  return (
    <div className="m-auto flex flex-col items-center gap-4 p-8 text-hint">
      该页面需要单独打开
      <PrimaryButton onPressed={() => pushPage(<WebViewPage address={address} title={title} />)}>
        查看{title}
      </PrimaryButton>
    </div>
  )
}

/** Only a phone can ask whether a page refuses frames, and has another way to show it. */
function useRefusal(address: string) {
  const [refused, setRefused] = useState<string>()
  useEffect(() => {
    if (!isNative) return
    import('#/platform/network/web-view-device')
      .then(({ refusesFrames }) => refusesFrames(address))
      .then(refuses => refuses && setRefused(address))
      .catch(() => {})
  }, [address])
  return refused === address
}

/** All that a page needs, but for putting something else in the app's place. */
const sandbox =
  'allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-top-navigation-to-custom-protocols'

function Frame({ address, title }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [isLoading, setLoading] = useState(true)

  useEffect(() => {
    if (!frame.current) return
    return listenToLeaving(frame.current, async address => {
      if (!(await launch(address))) showToast('未安装相应的应用')
    })
  }, [])

  return (
    <div className="relative flex min-h-0 flex-1 bg-card">
      {isLoading && (
        <div className="absolute inset-0 flex">
          <LoadingView />
        </div>
      )}
      {/* Covers the spinner as soon as the page shows anything. */}
      <iframe
        ref={frame}
        className="relative w-full border-0"
        src={address}
        title={title}
        sandbox={sandbox}
        onLoad={() => setLoading(false)}
      />
    </div>
  )
}
