import type { ReactNode } from 'react'
import { EmptyView } from '#/widgets/frame/load-view'
import { VirtualRows } from './virtual-rows'

interface CardListProps<Row> {
  rows?: readonly Row[]
  /** Without it rows go by their place. */
  keyOf?: (row: Row) => string | number | undefined
  /** Stands in place of the cards when there are none. */
  placeholder?: ReactNode
  children: (row: Row) => ReactNode
}

/** A card for each row of a list that comes whole, without pages. */
export function CardList<Row>({
  rows = [],
  keyOf,
  placeholder = <EmptyView />,
  children,
}: CardListProps<Row>) {
  if (!rows.length) return placeholder
  return (
    <VirtualRows rows={rows} keyAt={place => keyOf?.(rows[place] as Row) ?? place} gap={8}>
      {children}
    </VirtualRows>
  )
}
