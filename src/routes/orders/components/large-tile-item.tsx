import type { ReactNode } from 'react'
import { Card } from '#/widgets/frame/card'

interface LargeTileItemProps {
  title: ReactNode
  trailing?: ReactNode
  /** What a tap anywhere does, but on the buttons in it. */
  onPressed: () => void
  /** Its buttons. */
  footer?: ReactNode
  children: ReactNode
}

/** The card of an order in a list. */
export function LargeTileItem({
  title,
  trailing,
  onPressed,
  footer,
  children,
}: LargeTileItemProps) {
  return (
    <Card isFlush className="relative px-3">
      <button
        type="button"
        className="flex min-h-11 w-full flex-wrap items-center justify-between gap-x-2 border-line border-b py-1 text-left before:absolute before:inset-0 active:before:bg-hint/10"
        onClick={onPressed}
      >
        <span className="text-hint">{title}</span>
        <span className="ml-auto font-medium">{trailing}</span>
      </button>
      <div className="flex flex-col gap-2 py-3">{children}</div>
      {footer && <div className="border-line border-t py-2.5">{footer}</div>}
    </Card>
  )
}
