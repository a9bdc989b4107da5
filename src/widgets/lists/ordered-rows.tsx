import type { ReactNode } from 'react'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { type Move, Reorderable } from './reorderable'

interface OrderedRowsProps<T> {
  rows: T[]
  keyOf: (row: T) => string | number
  save: (move: Move<T>) => Promise<object>
  /** Gets the new order at once, and the former one again if the save fails. */
  onChanged: (rows: T[]) => void
  children: (row: T) => ReactNode
}

/** A card of rows whose order the user drags, and the service keeps. */
export function OrderedRows<T>({ rows, keyOf, save, onChanged, children }: OrderedRowsProps<T>) {
  async function reorder(move: Move<T>) {
    onChanged(move.items)
    const saved = await runWithOverlay('正在保存排序', save(move), { doneText: '排序成功' })
    if (!saved) onChanged(rows)
  }

  return (
    <Reorderable
      items={rows}
      keyOf={keyOf}
      className="divide-y divide-line rounded-card"
      onReorder={reorder}
    >
      {children}
    </Reorderable>
  )
}
