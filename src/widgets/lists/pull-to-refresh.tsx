import { type ReactNode, type Ref, type TouchEvent, useRef, useState } from 'react'
import { look } from '#/platform/platform'
import { Spinner } from '#/widgets/controls/spinner'

interface PullToRefreshProps {
  /** The element that scrolls. */
  ref?: Ref<HTMLDivElement>
  refreshing: boolean
  onRefresh: () => void
  /** Runs when it is pulled up at its end, if it is long enough to scroll. */
  onPulledUp?: () => void
  children: ReactNode
}

/** How far the spinner comes down, and so how far one has to pull. */
const extent = 56

/** A part of a screen that scrolls, and that is loaded anew when it is pulled down. */
export function PullToRefresh({
  ref,
  refreshing,
  onRefresh,
  onPulledUp,
  children,
}: PullToRefreshProps) {
  const [pull, setPull] = useState(0)
  const upFrom = useRef(-Infinity)

  function onTouchStart({ currentTarget: scroller, touches }: TouchEvent<HTMLElement>) {
    const { clientX, clientY } = touches[0] as Touch
    if (scroller.scrollTop > 0 && isAtEnd(scroller)) upFrom.current = clientY
    if (scroller.scrollTop > 0 || touches.length > 1) return
    let pull = 0

    function move(event: globalThis.TouchEvent) {
      const finger = event.touches[0] as Touch
      const down = finger.clientY - clientY
      if (!pull && down <= Math.abs(finger.clientX - clientX)) return end()
      event.preventDefault()
      pull = Math.min(Math.max(down / 2, 1), 1.5 * extent)
      setPull(pull)
    }

    function end() {
      listening.abort()
      setPull(0)
      if (pull >= extent) onRefresh()
    }

    // Not before a finger is down at the top: a list that may prevent `touchmove` scrolls late.
    const listening = new AbortController()
    const { signal } = listening
    scroller.addEventListener('touchmove', move, { signal, passive: false })
    scroller.addEventListener('touchend', end, { signal })
    scroller.addEventListener('touchcancel', end, { signal })
  }

  function onTouchEnd({ changedTouches }: TouchEvent) {
    if (upFrom.current - (changedTouches[0]?.clientY ?? 0) >= extent) onPulledUp?.()
    upFrom.current = -Infinity
  }

  const offset = pull || (refreshing ? extent : 0)
  const moved = {
    transform: `translateY(${offset}px)`,
    transitionDuration: pull ? '0s' : 'var(--move)',
  }
  return (
    <div className="relative flex min-h-0 flex-1 flex-col overflow-clip">
      <div
        role="status"
        aria-label={refreshing ? '加载中...' : undefined}
        className="absolute inset-x-0 -top-14 z-10 flex h-14 items-center justify-center transition-[transform,content-visibility] transition-discrete"
        // Out of sight it must not keep on turning.
        style={{ ...moved, contentVisibility: offset ? 'visible' : 'hidden' }}
      >
        <span className="flex material:rounded-full material:bg-card material:p-2 material:shadow-md">
          <Spinner className="size-6" />
        </span>
      </div>
      <div
        ref={ref}
        className="relative flex min-h-0 flex-1 flex-col overflow-y-auto overscroll-y-contain transition-transform"
        style={look === 'ios' ? moved : undefined}
        onTouchStart={onTouchStart}
        onTouchEnd={onTouchEnd}
      >
        {children}
      </div>
    </div>
  )
}

function isAtEnd({ scrollTop, clientHeight, scrollHeight }: HTMLElement) {
  return scrollTop + clientHeight >= scrollHeight - extent
}
