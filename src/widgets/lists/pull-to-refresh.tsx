import {
  type PointerEvent,
  type ReactNode,
  type Ref,
  type TouchEvent,
  useRef,
  useState,
} from 'react'
import { normalize } from '#/base/numbers'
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

/** Fields, and rows that are dragged into another order. */
const draggedOtherwise = 'input, textarea, [aria-roledescription]'

type Point = Pick<Touch, 'clientX' | 'clientY'>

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

  /** Follows a finger or the mouse from where it went down, as long as it pulls downwards. */
  function startPull(from: Point) {
    const listening = new AbortController()
    let pull = 0

    function move(event: Event, to: Point) {
      const down = to.clientY - from.clientY
      if (!pull && down <= Math.abs(to.clientX - from.clientX)) return end()
      event.preventDefault()
      pull = normalize(down / 2, 1, 1.5 * extent)
      setPull(pull)
    }

    function end() {
      listening.abort()
      setPull(0)
      if (pull >= extent) onRefresh()
    }

    return { move, end, signal: listening.signal }
  }

  function onTouchStart({ currentTarget: scroller, touches }: TouchEvent<HTMLElement>) {
    const { clientX, clientY } = touches[0] as Touch
    if (scroller.scrollTop > 0 && isAtEnd(scroller)) upFrom.current = clientY
    if (scroller.scrollTop > 0 || touches.length > 1) return
    const { move, end, signal } = startPull({ clientX, clientY })
    // Not before a finger is down at the top: a list that may prevent `touchmove` scrolls late.
    const follow = (event: globalThis.TouchEvent) => move(event, event.touches[0] as Touch)
    scroller.addEventListener('touchmove', follow, { signal, passive: false })
    scroller.addEventListener('touchend', end, { signal })
    scroller.addEventListener('touchcancel', end, { signal })
  }

  function onPointerDown(down: PointerEvent<HTMLElement>) {
    const { currentTarget: scroller, target, clientX, clientY } = down
    if (down.pointerType !== 'mouse' || down.button !== 0 || scroller.scrollTop > 0) return
    if (target instanceof Element && target.closest(draggedOtherwise)) return
    const { move, end, signal } = startPull({ clientX, clientY })
    function follow(event: globalThis.PointerEvent) {
      // A hand that clicks is never quite still.
      if (Math.hypot(event.clientX - clientX, event.clientY - clientY) < 10) return
      move(event, event)
      if (signal.aborted) return
      // Neither is the row under the mouse opened, nor its text marked.
      scroller.setPointerCapture(event.pointerId)
      getSelection()?.removeAllRanges()
    }
    addEventListener('pointermove', follow, { signal })
    addEventListener('pointerup', end, { signal })
    addEventListener('pointercancel', end, { signal })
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
        // biome-ignore lint/a11y/noNoninteractiveTabindex: rows without buttons could not be scrolled by keys
        tabIndex={0}
        className="relative flex min-h-0 flex-1 flex-col overflow-y-auto overscroll-y-contain transition-transform"
        style={look === 'ios' ? moved : undefined}
        onTouchStart={onTouchStart}
        onTouchEnd={onTouchEnd}
        onPointerDown={onPointerDown}
      >
        {children}
      </div>
    </div>
  )
}

function isAtEnd({ scrollTop, clientHeight, scrollHeight }: HTMLElement) {
  return scrollTop + clientHeight >= scrollHeight - extent
}
