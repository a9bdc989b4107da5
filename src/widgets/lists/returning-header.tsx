import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { normalize } from '#/base/numbers'

interface ReturningHeaderProps {
  /** Stands below it, and stays. */
  pinned?: ReactNode
  /** Which tab is shown below: another one starts at its top. */
  page?: number
  children: ReactNode
}

/** The `header` of a list that scrolls away with the rows, and is back as soon as they go down. */
export function ReturningHeader({ pinned, page, children }: ReturningHeaderProps) {
  const header = useRef<HTMLDivElement>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: it starts anew with each page
  useLayoutEffect(() => followScrolling(header.current as HTMLDivElement), [page])
  return (
    <div ref={header} className="sticky top-0 z-1 shrink-0">
      <div>{children}</div>
      {pinned}
    </div>
  )
}

function followScrolling(header: HTMLDivElement) {
  const scroller = header.parentElement as HTMLElement
  const leaving = header.firstElementChild as HTMLElement
  let last = 0
  let hidden = 0

  function follow() {
    const top = Math.max(scroller.scrollTop, 0)
    hidden = normalize(hidden + top - last, 0, leaving.offsetHeight)
    last = top
    header.style.top = `${-hidden}px`
  }

  scroller.scrollTop = Math.min(scroller.scrollTop, leaving.offsetHeight)
  follow()
  scroller.addEventListener('scroll', follow, { passive: true })
  return () => scroller.removeEventListener('scroll', follow)
}
