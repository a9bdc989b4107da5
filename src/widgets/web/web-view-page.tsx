import { useEffect, useEffectEvent, useState } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { pages } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import type { WebView } from '#/platform/network/web-view-device'
import { AppBar } from '#/widgets/frame/app-bar'
import { LoadingView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { useLayer } from '#/widgets/frame/use-layer'

interface WebViewPageProps {
  title: string
  address: string
  onShare?: () => void
}

/** Holds the place of the phone's own web view on the page stack: each closes with the other. */
export function WebViewPage({ title, address, onShare }: WebViewPageProps) {
  const layer = useLayer()
  const isOnTop = useNotifier(pages, ({ top }) => top === layer)
  const [view, setView] = useState<WebView>()

  const open = useEffectEvent(async () => {
    const { openWebView } = await import('#/platform/network/web-view-device')
    const colors = { ground: colorOf('--card'), text: colorOf('--body') }
    return openWebView({ address, title, colors, onShare, onClosed: layer.close })
  })

  useEffect(() => {
    const opening = open().catch(() => {
      showToast('页面加载失败, 请检查网络后重试!')
      layer.close()
    })
    void opening.then(view => view && setView(view))
    return () => void opening.then(view => view?.close())
  }, [layer])

  // It would hide the share sheet, or the sign-in that takes its place.
  useEffect(() => {
    if (!view || isOnTop) return
    void view.setVisible(false)
    return () => {
      if (!layer.leaving) void view.setVisible(true)
    }
  }, [view, isOnTop, layer])

  return <Screen header={<AppBar centerTitle title={title} />}>{!view && <LoadingView />}</Screen>
}

/** With six digits, where the build has left three. */
function colorOf(token: string) {
  const color = getComputedStyle(document.documentElement).getPropertyValue(token).trim()
  return color.replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3')
}
