import { Fragment, type ReactNode } from 'react'
import { CardStack } from '#/widgets/frame/card'
import { EmptyView } from '#/widgets/frame/load-view'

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
    <CardStack>
      {rows.map((row, place) => (
        <Fragment key={keyOf?.(row) ?? place}>{children(row)}</Fragment>
      ))}
    </CardStack>
  )
}
