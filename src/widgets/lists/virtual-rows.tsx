import { type Key, useVirtualizer } from '@tanstack/react-virtual'
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'

interface VirtualRowsProps<Row> {
  rows: readonly Row[]
  keyAt: (index: number) => Key
  gap?: number
  columns?: number
  /** Hears of the place of the last row in sight, whenever rows are drawn. */
  onShown?: (last: number) => void
  children: (row: Row) => ReactNode
}

/**
 * Draws only what is near the screen, so that ten thousand rows cost what twenty do. What scrolls
 * them is the nearest element around them that is positioned.
 */
export function VirtualRows<Row>({
  rows,
  keyAt,
  gap,
  columns = 1,
  onShown,
  children,
}: VirtualRowsProps<Row>) {
  // The virtualizer is one object that changes: the compiler would draw its first state for ever.
  'use no memo'
  const container = useRef<HTMLDivElement>(null)
  /** Looked for once, since that lays the page out. */
  const scroller = useRef<HTMLElement>(null)
  const [scrollMargin, setScrollMargin] = useState(0)
  // Rows that have never been seen are taken to be as high as those in sight.
  const height = container.current?.firstElementChild?.clientHeight || 80
  const virtualizer = useVirtualizer({
    count: Math.ceil(rows.length / columns),
    getScrollElement: () => {
      scroller.current ??= (container.current?.offsetParent ?? null) as HTMLElement | null
      return scroller.current
    },
    getItemKey: columns > 1 ? undefined : keyAt,
    estimateSize: () => height,
    overscan: 10,
    gap,
    scrollMargin,
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header may change with the rows
  useLayoutEffect(() => setScrollMargin(container.current?.offsetTop ?? 0), [rows])
  // The virtualizer keeps the rows in their place: some browsers would do so once more.
  useLayoutEffect(() => scroller.current?.style.setProperty('overflow-anchor', 'none'), [])
  useEffect(() => onShown?.((virtualizer.range?.endIndex ?? 0) * columns))

  const items = virtualizer.getVirtualItems()
  // Below 0 as long as an iPhone's finger keeps the virtualizer from scrolling.
  const above = Math.max(0, (items[0]?.start ?? scrollMargin) - scrollMargin)
  const below = virtualizer.getTotalSize() - (items.at(-1)?.end ?? scrollMargin) + scrollMargin
  // Rows push each other along, and padding stands for the others. Those that grow as the phone is
  // turned then make the list longer at once: a browser that knew the old length would scroll back.
  return (
    <div
      ref={container}
      className="flex shrink-0 flex-col"
      style={{ padding: `${above}px 0 ${below}px`, gap, margin: gap && `${gap}px 12px` }}
    >
      {items.map(({ key, index }) => (
        <div
          key={key}
          ref={virtualizer.measureElement}
          data-index={index}
          className="relative shrink-0"
        >
          {columns > 1 ? (
            <div
              className="grid"
              style={{ gap, gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))` }}
            >
              {rows.slice(index * columns, (index + 1) * columns).map((row, place) => (
                <RowView key={keyAt(index * columns + place)} row={row}>
                  {children}
                </RowView>
              ))}
            </div>
          ) : (
            <RowView row={rows[index] as Row}>{children}</RowView>
          )}
        </div>
      ))}
    </div>
  )
}

/** Keeps a row from being drawn anew as long as it is the same. */
function RowView<Row>({ row, children }: { row: Row; children: (row: Row) => ReactNode }) {
  // The compiler passes over components without elements of their own.
  'use memo'
  return children(row)
}
