import { type MouseEvent, type ReactNode, useEffect, useRef } from 'react'
import Pencil from '~icons/ph/pencil-simple'

interface SlidableRowProps {
  /** Tells its button from those of the other rows. */
  name?: string
  onEdit: () => void
  children: ReactNode
}

const slideBack = (row: Element | null) => row?.scrollTo({ left: 0 })

/** A row that a swipe to the left moves off its "编辑". A mouse cannot swipe, and always sees that. */
export function SlidableRow({ name = '', onEdit, children }: SlidableRowProps) {
  const row = useRef<HTMLDivElement>(null)

  useEffect(() => {
    function closeFromOutside({ target }: PointerEvent) {
      if (target instanceof Node && !row.current?.contains(target)) slideBack(row.current)
    }
    document.addEventListener('pointerdown', closeFromOutside)
    return () => document.removeEventListener('pointerdown', closeFromOutside)
  }, [])

  /** A tap on a row that stands open only closes it. */
  function closeFirst(event: MouseEvent) {
    if (!row.current?.scrollLeft) return
    event.stopPropagation()
    slideBack(row.current)
  }

  function edit() {
    // A page that is being covered would stop a smooth scroll halfway.
    row.current?.scrollTo({ left: 0, behavior: 'instant' })
    onEdit()
  }

  return (
    <div
      ref={row}
      className="flex snap-x snap-mandatory overflow-x-auto overscroll-x-none [scrollbar-width:none] motion-safe:scroll-smooth"
    >
      <div
        className="relative pointer-fine:w-3/4 w-full shrink-0 snap-start"
        onClickCapture={closeFirst}
      >
        {children}
        {/* The sign that there is something to pull out. */}
        <span className="pointer-events-none absolute inset-y-0 right-1 my-auto h-6 w-1 rounded-full bg-success pointer-fine:hidden" />
      </div>
      <button
        type="button"
        aria-label={`编辑${name}`}
        className="flex w-1/4 shrink-0 snap-end flex-col items-center justify-center gap-0.5 bg-success text-on-accent active:brightness-90"
        onClick={edit}
      >
        <Pencil className="size-5" />
        编辑
      </button>
    </div>
  )
}
