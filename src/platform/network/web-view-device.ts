import { InAppBrowser, ToolBarType } from '@capgo/inappbrowser'
import { isIos } from '#/platform/platform'
import { downloadToDevice } from './http-device'

interface WebViewOptions {
  address: string
  title: string
  /** Of the bar, as "#rrggbb". */
  colors: { ground: string; text: string }
  onShare?: () => void
  onClosed: () => void
}

/** Stands above everything that the app draws. */
export interface WebView {
  setVisible(isVisible: boolean): Promise<void>
  close(): Promise<void>
}

const shareIcon = {
  ios: { iconType: 'sf-symbol', icon: 'square.and.arrow.up' },
  android: { iconType: 'vector', icon: 'ic_share' },
} as const

/**
 * Shows a page in the phone's own web view, under a bar with back, title and reload. It hands
 * addresses such as "weixin://" to their apps.
 */
export async function openWebView(options: WebViewOptions): Promise<WebView> {
  const { address, title, colors, onShare, onClosed } = options
  const { id } = await InAppBrowser.openWebView({
    url: address,
    title,
    visibleTitle: true,
    toolbarType: ToolBarType.COMPACT,
    toolbarColor: colors.ground,
    toolbarTextColor: colors.text,
    showArrow: true,
    showReloadButton: true,
    buttonNearDone: onShare && shareIcon,
    openBlankTargetInWebView: true,
    // Else Android's back button closes it on whatever page, and its end lies under the system's bar.
    activeNativeNavigationForWebview: true,
    enabledSafeBottomMargin: !isIos,
    // Policies and invoices are PDF files.
    handleDownloads: true,
    textZoom: 100,
  })
  let isOpen = true
  const listeners = await Promise.all([
    InAppBrowser.addListener('buttonNearDoneClick', () => onShare?.()),
    InAppBrowser.addListener('closeEvent', event => {
      if (event.id !== id) return
      isOpen = false
      onClosed()
    }),
  ])
  return {
    async setVisible(isVisible) {
      if (isOpen) await (isVisible ? InAppBrowser.show({ id }) : InAppBrowser.hide({ id }))
    },
    async close() {
      for (const listener of listeners) void listener.remove()
      if (isOpen) await InAppBrowser.close({ id })
    },
  }
}

/** A frame never tells that its page has refused it; the page's headers do. */
export async function refusesFrames(address: string) {
  const { headers } = await downloadToDevice(address.replace(/#.*/, ''))
  const ancestors = /frame-ancestors([^;]*)/.exec(headers['content-security-policy'] ?? '')?.[1]
  if (ancestors === undefined) return /deny|sameorigin/i.test(headers['x-frame-options'] ?? '')
  return !ancestors.split(' ').some(allowed => allowed === '*' || allowed === location.origin)
}
