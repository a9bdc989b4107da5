import { type ReactNode, type UIEvent, useState } from 'react'

interface FoldingHeaderProps {
  header: ReactNode
  /** What it stands above: the part that scrolls is somewhere in there. */
  children: ReactNode
}

/**
 * What would fit into the room that the header makes would be back at its top, and bring back the
 * header. So it stays scrolled by a little.
 */
const staysScrolled =
  '[&_.overflow-y-auto]:after:absolute [&_.overflow-y-auto]:after:top-0 [&_.overflow-y-auto]:after:w-px [&_.overflow-y-auto]:after:h-[calc(100%+16px)]'

/** On a short phone, a `header` that makes room as soon as what is below it is scrolled. */
export function FoldingHeader({ header, children }: FoldingHeaderProps) {
  const [isFolded, setIsFolded] = useState(false)

  /** A change of tab scrolls as well, sideways, and so brings it back. */
  function follow({ target }: UIEvent) {
    setIsFolded((target as HTMLElement).scrollTop > 0 && innerHeight <= 640)
  }

  return (
    <div
      className={`flex min-h-0 flex-1 flex-col ${isFolded ? staysScrolled : ''}`}
      onScrollCapture={follow}
    >
      <div
        className={`grid shrink-0 transition-[grid-template-rows] duration-(--move) ${isFolded ? 'grid-rows-[0fr]' : 'grid-rows-[1fr]'}`}
      >
        <div className="min-h-0 min-w-0 overflow-clip">{header}</div>
      </div>
      {children}
    </div>
  )
}
