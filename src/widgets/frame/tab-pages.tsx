import { type ReactElement, type UIEvent, use, useLayoutEffect, useRef, useState } from 'react'
import { equals } from '#/base/equals'
import { InSight } from '#/common/navigation/in-sight'

interface TabPagesProps {
  /** The one that is shown. */
  index: number
  /** Lets the user swipe from page to page. */
  onSwipe?: (index: number) => void
  /** Builds all pages at once, so that each has its data when it is first shown. */
  isEager?: boolean
  /** Keeps only what is in sight: a page that comes back is built anew. */
  isForgetful?: boolean
  children: ReactElement[]
}

/** The pages of a `TabBar`. Each is built when it is first seen, and from then on keeps its place. */
export function TabPages({ index, onSwipe, isEager, isForgetful, children }: TabPagesProps) {
  const isInSight = use(InSight)
  const scroller = useRef<HTMLDivElement>(null)
  const [seen, setSeen] = useState<readonly number[]>([index])
  if (!seen.includes(index)) setSeen(isForgetful ? [index] : [...seen, index])

  useLayoutEffect(() => {
    const { scrollLeft, clientWidth } = scroller.current as HTMLDivElement
    // A swipe that has come past the middle goes on by itself.
    if (Math.round(scrollLeft / clientWidth) !== index) {
      scroller.current?.scrollTo({ left: index * clientWidth, behavior: 'instant' })
    }
  }, [index])

  function onScroll({ currentTarget: { scrollLeft, clientWidth } }: UIEvent) {
    const place = scrollLeft / clientWidth
    const inSight = [Math.floor(place), Math.ceil(place)]
    setSeen(seen => {
      const kept = isForgetful ? inSight : [...new Set([...seen, ...inSight])]
      return equals(kept, seen) ? seen : kept
    })
    if (Math.round(place) !== index) onSwipe?.(Math.round(place))
  }

  return (
    <div
      ref={scroller}
      className={`flex min-h-0 flex-1 snap-x snap-mandatory overscroll-x-contain [scrollbar-width:none] ${onSwipe ? 'overflow-x-auto' : 'overflow-x-hidden'}`}
      onScroll={onScroll}
    >
      {children.map((page, place) => (
        <div
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          key={place}
          role="tabpanel"
          className="flex w-full shrink-0 snap-center snap-always flex-col overflow-clip"
          inert={place !== index}
        >
          <InSight value={isInSight && place === index}>
            {(isEager || seen.includes(place)) && page}
          </InSight>
        </div>
      ))}
    </div>
  )
}
