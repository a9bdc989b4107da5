import { useVirtualizer } from '@tanstack/react-virtual'
import { type ReactNode, useRef } from 'react'
import { useLoad } from '#/common/loading/use-load'
import { loadPinyin } from '#/common/reference/pinyin'
import { choiceText, hasChoice, withChosen } from '#/models/values/choice'
import { EmptyView, LoadView } from '#/widgets/frame/load-view'
import { CheckIcon } from '#/widgets/icons/check-icon'
import type { Choices } from '#/widgets/pickers/choices-view'
import { KeyBar } from './key-bar'
import { type KeyedRow, keyedRows } from './keyed-rows'

export interface KeyedListItems<T> {
  items: Choices<T>
  itemFormatter?: (item: T) => string
  /** Draws an item in place of its text, by which it is still filed. */
  itemBuilder?: (item: T) => ReactNode
  /** Files the items by how surnames sound. */
  namesOf?: 'people'
  /** Those chosen at the start have a row also when they are no longer among the items. */
  selectedItems?: readonly T[]
}

interface KeyedListViewProps<T> extends KeyedListItems<T> {
  showCheckbox?: boolean
  onItemPressed: (item: T) => void
}

/** Items from A to Z, with the letters at the edge to go to them. Fills what it stands in. */
export function KeyedListView<T>({
  items,
  itemFormatter = choiceText,
  namesOf,
  selectedItems = [],
  ...list
}: KeyedListViewProps<T>) {
  async function load() {
    const loading = typeof items === 'function' ? items() : items
    const pinyinOf = await loadPinyin(namesOf)
    return keyedRows(withChosen(await loading, selectedItems), itemFormatter, pinyinOf)
  }

  const loaded = useLoad({ load, query: items })

  return (
    <LoadView loaded={loaded}>
      {rows =>
        rows.length > 0 ? (
          <KeyedRows rows={rows} selectedItems={selectedItems} {...list} />
        ) : (
          <EmptyView />
        )
      }
    </LoadView>
  )
}

const keyExtent = 31
const itemExtent = 51

interface KeyedRowsProps<T>
  extends Pick<KeyedListViewProps<T>, 'itemBuilder' | 'showCheckbox' | 'onItemPressed'> {
  rows: KeyedRow<T>[]
  selectedItems: readonly T[]
}

function KeyedRows<T>({
  rows,
  selectedItems,
  showCheckbox,
  itemBuilder,
  onItemPressed,
}: KeyedRowsProps<T>) {
  // The virtualizer is one object that changes: the compiler would draw its first state for ever.
  'use no memo'
  const scroller = useRef<HTMLDivElement>(null)
  const virtualizer = useVirtualizer({
    count: rows.length,
    getScrollElement: () => scroller.current,
    estimateSize: index => ('item' in (rows[index] as KeyedRow<T>) ? itemExtent : keyExtent),
    overscan: 4,
  })
  // Rows that come into sight take over the elements of those that left it. Together with few rows
  // beyond the edges it keeps a jump within one frame.
  const slots = Math.ceil((virtualizer.scrollRect?.height ?? 0) / keyExtent) + 10
  const keys = rows.filter(row => !('item' in row)).map(({ key }) => key)

  function scrollTo(key: string) {
    const index = rows.findIndex(row => row.key === key)
    const headings = keys.indexOf(key)
    const top = headings * keyExtent + (index - headings) * itemExtent
    scroller.current?.scrollTo({ top, behavior: 'instant' })
  }

  return (
    <div className="relative min-h-0 flex-1 bg-card">
      <div ref={scroller} className="h-full overflow-y-auto overscroll-contain">
        <div className="relative" style={{ height: virtualizer.getTotalSize() }}>
          {virtualizer.getVirtualItems().map(({ index, start, size }) => {
            const row = rows[index] as KeyedRow<T>
            const place = { transform: `translateY(${start}px)`, height: size }
            if (!('item' in row)) {
              return (
                <h2
                  key={index % slots}
                  className="absolute inset-x-0 top-0 flex items-center bg-page px-4 font-medium text-accent"
                  style={place}
                >
                  {row.key}
                </h2>
              )
            }
            const isSelected = hasChoice(selectedItems, row.item)
            return (
              <button
                key={index % slots}
                type="button"
                aria-pressed={isSelected}
                className={`absolute top-0 left-0 flex w-[calc(100%-30px)] items-center gap-2 border-line border-b px-4 text-left text-base active:bg-hint/10 ${isSelected ? 'bg-accent/5 text-accent' : ''}`}
                style={place}
                onClick={() => onItemPressed(row.item)}
              >
                {showCheckbox && <CheckIcon isChecked={isSelected} />}
                <span className="min-w-0 flex-1 truncate">
                  {itemBuilder?.(row.item) ?? row.name}
                </span>
              </button>
            )
          })}
        </div>
      </div>
      <KeyBar keys={keys} onKey={scrollTo} />
    </div>
  )
}
