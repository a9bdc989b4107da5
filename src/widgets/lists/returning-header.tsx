import type { ReactNode } from 'react'

/** The `header` of a list that scrolls away with the rows, and is back as soon as they go down. */
export function ReturningHeader({ children }: { children: ReactNode }) {
  return (
    <div ref={followScrolling} className="sticky top-0 z-1 shrink-0">
      {children}
    </div>
  )
}

function followScrolling(header: HTMLDivElement) {
  const scroller = header.parentElement as HTMLElement
  let last = scroller.scrollTop
  let hidden = 0

  function follow() {
    const top = Math.max(scroller.scrollTop, 0)
    hidden = Math.min(Math.max(hidden + top - last, 0), header.offsetHeight)
    last = top
    header.style.top = `${-hidden}px`
  }

  scroller.addEventListener('scroll', follow, { passive: true })
  return () => scroller.removeEventListener('scroll', follow)
}
