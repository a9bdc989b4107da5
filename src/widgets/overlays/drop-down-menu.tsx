import { type MouseEvent, useEffect, useState } from 'react'
import { flushSync } from 'react-dom'
import { pushPopup } from '#/common/navigation/navigator'
import { choiceKey, choiceText, hasChoice } from '#/models/values/choice'
import { type Choices, ChoicesView } from '#/widgets/pickers/choices-view'
import CaretDown from '~icons/ph/caret-down-fill'
import CaretUp from '~icons/ph/caret-up-fill'
import Check from '~icons/ph/check-bold'
import './drop-down-menu.css'
import type { Close } from '#/common/navigation/route-types'

interface DropDownMenuProps<T> {
  /** Stands in the header while nothing is selected. */
  title: string
  /** An `undefined` among them stands for all. */
  items: Choices<T>
  selectedItems: readonly T[]
  itemFormatter?: (item: T) => string
  /** How the header shows what is selected, if not like the menu. */
  displayFormatter?: (item: T) => string
  /** What follows the first of three selected items: all of them, " +3", or the further ones, "(+2)". */
  countStyle?: 'all' | 'further'
  className?: string
  /** Also told of an item that is selected already. */
  onItemPicked: (item: T) => void
}

/** A filter at the top of a list: names what is selected, and drops a menu over the list. */
export function DropDownMenu<T>({
  title,
  items,
  selectedItems,
  itemFormatter = choiceText,
  displayFormatter = itemFormatter,
  countStyle = 'all',
  className = 'justify-center',
  onItemPicked,
}: DropDownMenuProps<T>) {
  const [isOpen, setIsOpen] = useState(false)
  const count = selectedItems.length
  const first = selectedItems[0] as T
  const Arrow = isOpen ? CaretUp : CaretDown
  const color = isOpen ? 'text-danger' : first === undefined ? '' : 'text-accent'

  async function open({ currentTarget }: MouseEvent<HTMLElement>) {
    setIsOpen(true)
    const picked = await pushPopup<{ item: T }>(close => (
      <Menu {...{ items, selectedItems, itemFormatter, close }} header={currentTarget} />
    ))
    setIsOpen(false)
    if (picked) onItemPicked(picked.item)
  }

  return (
    <button
      type="button"
      aria-haspopup="menu"
      aria-expanded={isOpen}
      className={`flex min-h-11 min-w-0 flex-1 items-center gap-1 active:opacity-60 ${color} ${className}`}
      onClick={open}
    >
      {/* Cut off, "全部需求" and "全部标签" would read the same. */}
      <span className="line-clamp-2 min-w-0 text-balance leading-tight">
        {count > 0 ? displayFormatter(first) : title}
      </span>
      {count > 1 && (
        <span className="shrink-0">{countStyle === 'all' ? ` +${count}` : `(+${count - 1})`}</span>
      )}
      <Arrow className="size-3 shrink-0" />
    </button>
  )
}

interface MenuProps<T> {
  header: HTMLElement
  close: Close<{ item: T }>
  items: Choices<T>
  selectedItems: readonly T[]
  itemFormatter: (item: T) => string
}

function Menu<T>({ header, items, selectedItems, itemFormatter, close }: MenuProps<T>) {
  const [top, setTop] = useState(() => header.getBoundingClientRect().bottom)

  useEffect(() => {
    const follow = () => flushSync(() => setTop(header.getBoundingClientRect().bottom))
    window.addEventListener('resize', follow)
    return () => window.removeEventListener('resize', follow)
  }, [header])

  return (
    // A tap beside the menu goes through to the layer below, which closes it.
    <div
      className="drop-down-menu pointer-events-none absolute inset-x-0 bottom-0 bg-black/20"
      style={{ top }}
    >
      <div
        role="menu"
        className="pointer-events-auto flex flex-col divide-y divide-line overflow-y-auto overscroll-contain border-line border-t bg-card"
        // Eight rows stand whole, and half of the ninth says that there are more.
        style={{ maxHeight: `max(min(100%, 374px), 75vh - ${top}px)` }}
      >
        <ChoicesView choices={items}>
          {items =>
            items.map(item => {
              const isSelected = hasChoice(selectedItems, item)
              return (
                <button
                  key={String(choiceKey(item))}
                  ref={row => {
                    if (isSelected) row?.scrollIntoView({ block: 'nearest' })
                  }}
                  type="button"
                  role="menuitemradio"
                  aria-checked={isSelected}
                  className={`flex min-h-11 shrink-0 items-center justify-between gap-2 px-4 text-left text-base active:bg-hint/10 ${isSelected ? 'font-medium text-accent' : ''}`}
                  onClick={() => close({ item })}
                >
                  {itemFormatter(item)}
                  {isSelected && <Check className="size-4 shrink-0" />}
                </button>
              )
            })
          }
        </ChoicesView>
      </div>
    </div>
  )
}
