import { type ReactNode, useState } from 'react'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { type Move, Reorderable } from './reorderable'

interface OrderedRowsProps<T> {
  rows: T[]
  keyOf: (row: T) => string | number
  save: (move: Move<T>) => Promise<object>
  /** Gets the new order once it is saved. */
  onSaved: (rows: T[]) => void
  children: (row: T) => ReactNode
}

/** A card of rows whose order the user drags, and the service keeps. */
export function OrderedRows<T>({ rows, keyOf, save, onSaved, children }: OrderedRowsProps<T>) {
  /** The new order while it is being saved. */
  const [moved, setMoved] = useState<T[]>()

  async function reorder(move: Move<T>) {
    setMoved(move.items)
    const saved = await runWithOverlay('正在保存排序', save(move), { doneText: '排序成功' })
    if (saved) onSaved(move.items)
    setMoved(undefined)
  }

  return (
    <Reorderable
      items={moved ?? rows}
      keyOf={keyOf}
      className="divide-y divide-line rounded-card"
      onReorder={reorder}
    >
      {children}
    </Reorderable>
  )
}
