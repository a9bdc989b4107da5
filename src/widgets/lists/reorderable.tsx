import {
  type CollisionDetection,
  closestCenter,
  DndContext,
  type DragEndEvent,
  MouseSensor,
  TouchSensor,
  useDroppable,
  useSensor,
  useSensors,
} from '@dnd-kit/core'
import {
  arrayMove,
  rectSortingStrategy,
  SortableContext,
  useSortable,
  verticalListSortingStrategy,
} from '@dnd-kit/sortable'
import type { ReactNode } from 'react'

export interface Move<T> {
  /** All of them in their new order. */
  items: T[]
  moved: T
  /** The one whose place it took: it now stands right before that one, or right after it. */
  target: T
  before: boolean
}

type Key = string | number

interface ReorderableProps<T> {
  items: readonly T[]
  keyOf: (item: T) => Key
  /** Must show the new order at once, also while it is being saved. */
  onReorder: (move: Move<T>) => void
  /** Rows below each other, or cells of one size side by side. */
  layout?: 'rows' | 'wrap'
  /** Gaps, or lines between rows. */
  className?: string
  /** Stays last; what is dropped on it goes right before it. */
  trailing?: ReactNode
  children: (item: T, index: number) => ReactNode
}

const longPress = { activationConstraint: { delay: 250, tolerance: 5 } }
const shortDrag = { activationConstraint: { distance: 6 } }
const trailingId = 'trailing cell'

/** Items that a long press lifts, and the finger then puts in another place. */
export function Reorderable<T>({
  items,
  keyOf,
  onReorder,
  layout = 'rows',
  className = '',
  trailing,
  children,
}: ReorderableProps<T>) {
  const sensors = useSensors(useSensor(TouchSensor, longPress), useSensor(MouseSensor, shortDrag))
  const keys = items.map(keyOf)
  const isRows = layout === 'rows'

  const nearest: CollisionDetection = drag =>
    closestCenter(drag).map(({ id }) => ({ id: id === trailingId ? (keys.at(-1) ?? id) : id }))

  function drop({ active, over }: DragEndEvent) {
    const from = keys.indexOf(active.id)
    const to = over ? keys.indexOf(over.id) : -1
    const [moved, target] = [items[from], items[to]]
    // Either may have vanished under the finger.
    if (from === to || moved === undefined || target === undefined) return
    onReorder({ items: arrayMove([...items], from, to), moved, target, before: to < from })
  }

  return (
    <DndContext
      sensors={sensors}
      collisionDetection={nearest}
      accessibility={silent}
      onDragStart={() => navigator.vibrate?.(10)}
      onDragEnd={drop}
    >
      <SortableContext
        items={keys}
        strategy={isRows ? verticalListSortingStrategy : rectSortingStrategy}
      >
        {/* Clipped, or the page would grow without end under an item held at its lower edge. */}
        <div
          className={`flex shrink-0 overflow-clip ${isRows ? 'flex-col' : 'flex-wrap'} ${className}`}
        >
          {items.map((item, index) => (
            <Item key={keyOf(item)} id={keyOf(item)} isRow={isRows}>
              {children(item, index)}
            </Item>
          ))}
          {trailing && <Trailing>{trailing}</Trailing>}
        </div>
      </SortableContext>
    </DndContext>
  )
}

/** The library would read out English sentences about keys, from within the list. */
const silent = { container: globalThis.document?.createElement('div') }

function Item({ id, isRow, children }: { id: Key; isRow: boolean; children: ReactNode }) {
  const { setNodeRef, listeners, transform, transition, isDragging } = useSortable({ id })
  const lifted = isRow ? 'z-1 shadow-lg' : 'z-1 drop-shadow-lg'
  return (
    <div
      ref={setNodeRef}
      className={`relative touch-manipulation select-none ${isDragging ? lifted : ''}`}
      style={{
        transition,
        transform: transform
          ? `translate(${isRow ? 0 : transform.x}px, ${transform.y}px) scale(${isDragging && !isRow ? 1.08 : 1})`
          : undefined,
      }}
      {...listeners}
    >
      {children}
    </div>
  )
}

function Trailing({ children }: { children: ReactNode }) {
  const { setNodeRef } = useDroppable({ id: trailingId })
  return <div ref={setNodeRef}>{children}</div>
}
