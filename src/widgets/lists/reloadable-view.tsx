import type { ReactNode, Ref } from 'react'
import type { Loaded } from '#/common/loading/use-load'
import { LoadView } from '#/widgets/frame/load-view'
import { PullToRefresh } from './pull-to-refresh'
import { usePull } from './use-pull'

interface ReloadableViewProps<T> {
  /** The element that scrolls. */
  ref?: Ref<HTMLDivElement>
  loaded: Loaded<T>
  /**
   * Comes before the new load, also where a tap on the failure asks for it. Where that, or a form
   * that opens from here, would be answered from a cache, announce its topic.
   */
  onPulled?: () => void
  /** Shows a load that the screen has started as if it had been pulled. */
  refreshing?: boolean
  failureText?: string
  /** Without them it stands in for a screen that cannot be pulled once it is there. */
  children?: (data: T) => ReactNode
}

/** A `LoadView` that scrolls and can be pulled down: for details, and for lists without pages. */
export function ReloadableView<T>({
  ref,
  loaded,
  onPulled,
  refreshing,
  failureText,
  children,
}: ReloadableViewProps<T>) {
  function reload() {
    onPulled?.()
    return loaded.reload()
  }

  const pull = usePull(reload)

  return (
    <PullToRefresh ref={ref} {...pull} refreshing={refreshing || pull.refreshing}>
      <LoadView loaded={{ ...loaded, reload }} failureText={failureText}>
        {children}
      </LoadView>
    </PullToRefresh>
  )
}
