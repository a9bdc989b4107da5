import { useEffect, useEffectEvent, useState } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { pages } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import type { WebView } from '#/platform/network/web-view-device'
import { AppBar } from '#/widgets/frame/app-bar'
import { LoadingView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { useEntry } from '#/widgets/frame/use-entry'

interface WebViewPageProps {
  title: string
  address: string
  onShare?: () => void
}

/** Holds the place of the phone's own web view on the page stack: each closes with the other. */
export function WebViewPage({ title, address, onShare }: WebViewPageProps) {
  const entry = useEntry()
  const isOnTop = useNotifier(pages, ({ top }) => top === entry)
  const [view, setView] = useState<WebView>()

  const open = useEffectEvent(async () => {
    const { openWebView } = await import('#/platform/network/web-view-device')
    const colors = { ground: colorOf('--card'), text: colorOf('--body') }
    return openWebView({ address, title, colors, onShare, onClosed: entry.close })
  })

  useEffect(() => {
    const opening = open().catch(() => {
      showToast('页面加载失败, 请检查网络后重试!')
      entry.close()
    })
    void opening.then(view => view && setView(view))
    return () => void opening.then(view => view?.close())
  }, [entry])

  // It would hide the share sheet, or the sign-in that takes its place.
  useEffect(() => {
    if (!view || isOnTop) return
    void view.setVisible(false)
    return () => {
      if (!entry.leaving) void view.setVisible(true)
    }
  }, [view, isOnTop, entry])

  return <Screen header={<AppBar centerTitle title={title} />}>{!view && <LoadingView />}</Screen>
}

/** With six digits, where the build has left three. */
function colorOf(token: string) {
  const color = getComputedStyle(document.documentElement).getPropertyValue(token).trim()
  return color.replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3')
}
