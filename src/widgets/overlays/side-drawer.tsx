import { type ReactNode, type UIEvent, useLayoutEffect, useRef } from 'react'
import './side-drawer.css'
import { useLayer } from '#/widgets/frame/use-layer'

/**
 * A popup at the right edge, as high as the screen. A finger can push it out again:
 *
 *     pushPopup<Filters>(close => <SideDrawer label="筛选">…</SideDrawer>)
 */
export function SideDrawer({ label, children }: { label: string; children: ReactNode }) {
  const { close } = useLayer()
  const scroller = useRef<HTMLDivElement>(null)

  useLayoutEffect(() => {
    scroller.current?.scrollTo({ left: scroller.current.scrollWidth })
  }, [])

  /** The screen below gets brighter as the drawer leaves it. */
  function follow({ currentTarget: { scrollLeft, parentElement, lastElementChild } }: UIEvent) {
    const shown = scrollLeft / (lastElementChild?.clientWidth ?? 1)
    parentElement?.style.setProperty('--shown', `${shown}`)
    if (scrollLeft <= 0) close()
  }

  return (
    <div
      ref={scroller}
      className="side-drawer flex min-h-0 flex-1 snap-x snap-mandatory overflow-x-auto overflow-y-hidden overscroll-none [scrollbar-width:none]"
      onScroll={follow}
    >
      <button
        type="button"
        aria-label="关闭"
        tabIndex={-1}
        className="w-full shrink-0 snap-start"
        onClick={() => close()}
      />
      <section
        role="dialog"
        aria-modal
        aria-label={label}
        className="flex w-4/5 shrink-0 snap-end flex-col bg-card pt-[env(safe-area-inset-top)] pb-[max(0px,env(safe-area-inset-bottom)-var(--keyboard,0px))]"
      >
        {children}
      </section>
    </div>
  )
}
