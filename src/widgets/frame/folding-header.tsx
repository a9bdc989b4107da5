import { type ReactNode, type UIEvent, useRef, useState } from 'react'

interface FoldingHeaderProps {
  header: ReactNode
  /** What it stands above: the part that scrolls is somewhere in there. */
  children: ReactNode
}

/** On a short phone, a `header` that makes room as soon as what is below it is scrolled. */
export function FoldingHeader({ header, children }: FoldingHeaderProps) {
  const box = useRef<HTMLDivElement>(null)
  const [isFolded, setIsFolded] = useState(false)

  /** A change of tab scrolls as well, sideways, and so brings it back. */
  function follow({ target }: UIEvent) {
    const { scrollTop, scrollHeight, clientHeight } = target as HTMLElement
    const room = (box.current as HTMLElement).scrollHeight
    // What fits into the room that it makes would be back at its top, and bring back the header.
    const staysScrolled = scrollHeight - clientHeight > room
    setIsFolded(isFolded => scrollTop > 0 && (isFolded || staysScrolled))
  }

  return (
    <div className="flex min-h-0 flex-1 flex-col" onScrollCapture={follow}>
      <div
        className={`grid shrink-0 grid-rows-[1fr] transition-[grid-template-rows] duration-(--move) ${isFolded ? '[@media(max-height:640px)]:grid-rows-[0fr]' : ''}`}
      >
        <div ref={box} className="min-h-0 overflow-clip">
          {header}
        </div>
      </div>
      {children}
    </div>
  )
}
