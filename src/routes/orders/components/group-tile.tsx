import type { ReactNode } from 'react'
import { Card } from '#/widgets/frame/card'
import CaretRight from '~icons/ph/caret-right'

/** A section of an order's details. */
export function GroupTile({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Card isFlush title={title}>
      <div className="border-line border-t py-1">{children}</div>
    </Card>
  )
}

interface GroupTileContentProps {
  title: string
  trailing?: ReactNode
  /** Makes one button of the row, with an arrow at its end. */
  onPressed?: () => void
  children?: ReactNode
}

/** A row of such a section: the values of all rows stand below one another. */
export function GroupTileContent({ title, trailing, onPressed, children }: GroupTileContentProps) {
  const Row = onPressed ? 'button' : 'span'
  return (
    <Row
      type={onPressed && 'button'}
      className={`flex w-full items-start px-3 text-left leading-5 ${onPressed ? 'py-3 active:bg-hint/10' : 'py-2'}`}
      onClick={onPressed}
    >
      <span className="w-25 shrink-0 text-hint">{title}</span>
      <span className="flex min-w-0 flex-1 flex-wrap items-center justify-between gap-1">
        <span className="min-w-0 whitespace-pre-line">{children}</span>
        {trailing && <span className="flex gap-1">{trailing}</span>}
      </span>
      {onPressed && <CaretRight className="mt-0.5 ml-1 size-4 shrink-0 text-hint" />}
    </Row>
  )
}
