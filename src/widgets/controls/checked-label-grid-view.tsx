import { type ReactNode, useState } from 'react'
import { choiceKey, choiceText, hasChoice, toggleChoice, withChosen } from '#/models/values/choice'
import CaretDown from '~icons/ph/caret-down-bold'
import CaretUp from '~icons/ph/caret-up-bold'
import { AutoSizeText, longestOf } from './auto-size-text'
import { CheckedLabel } from './checked-label'

interface CheckedLabelGridViewProps<T> {
  /** Read out in front of the labels. */
  label?: string
  items: readonly T[]
  /** Those that are not among the items get a label too, and keep it. */
  selectedItems: readonly T[]
  /** Labels behind the items, where the screen keeps them: what is selected then adds none. */
  extraItems?: readonly T[]
  itemFormatter?: (item: T) => string
  minSelection?: number
  maxSelection?: number
  crossAxisCount?: number
  /** Fills each row from the right. */
  reverseCrossAxis?: boolean
  /** Shows only the first labels of many, and those that are chosen, until the user asks for all. */
  canCollapsable?: boolean
  /** More labels at the end, to do something else with. */
  extraActions?: ReactNode
  /** Gets the items in the order in which they were chosen. */
  onSelectedItemsChanged: (items: readonly T[]) => void
}

const collapsedCount = 9

/** Labels in columns, to choose one or several of them. */
export function CheckedLabelGridView<T>({
  label,
  items,
  selectedItems,
  extraItems,
  itemFormatter = choiceText,
  minSelection,
  maxSelection,
  crossAxisCount = 3,
  reverseCrossAxis,
  canCollapsable,
  extraActions,
  onSelectedItemsChanged,
}: CheckedLabelGridViewProps<T>) {
  const [added, setAdded] = useState<readonly T[]>([])
  const [isExpanded, setIsExpanded] = useState(false)

  const all = withChosen(items, extraItems ?? added)
  const unknown = selectedItems.filter(item => !hasChoice(all, item))
  if (!extraItems && unknown.length > 0) {
    // What the user made up gets a code when it is saved, and then stands in place of its old self.
    const names = unknown.map(itemFormatter)
    const isReplaced = (item: T) =>
      !hasChoice(selectedItems, item) && names.includes(itemFormatter(item))
    setAdded([...added.filter(item => !isReplaced(item)), ...unknown])
  }

  function tap(item: T) {
    const limits = { min: minSelection, max: maxSelection }
    const selected = toggleChoice(selectedItems, item, limits)
    if (selected !== selectedItems) onSelectedItemsChanged(selected)
  }

  const longest = longestOf(all.map(itemFormatter))
  const isLong = !!canCollapsable && all.length > collapsedCount
  const isCollapsed = isLong && !isExpanded
  const Arrow = isCollapsed ? CaretDown : CaretUp

  return (
    <fieldset aria-label={label} className="min-w-0">
      <div
        className={`grid gap-2 ${reverseCrossAxis ? '[direction:rtl] *:[direction:ltr]' : ''}`}
        style={{ gridTemplateColumns: `repeat(${crossAxisCount}, minmax(0, 1fr))` }}
      >
        {all.map((item, index) => {
          const isChecked = hasChoice(selectedItems, item)
          if (isCollapsed && index >= collapsedCount && !isChecked) return null
          return (
            <CheckedLabel
              key={String(choiceKey(item))}
              isChecked={isChecked}
              onPressed={() => tap(item)}
            >
              <AutoSizeText longest={longest} wrapsLast>
                {itemFormatter(item)}
              </AutoSizeText>
            </CheckedLabel>
          )
        })}
        {!isCollapsed && extraActions}
      </div>
      {isLong && (
        <button
          type="button"
          className="flex h-11 w-full items-center justify-center gap-1 text-accent text-sm"
          onClick={() => setIsExpanded(isCollapsed)}
        >
          {isCollapsed ? '展开' : '收起'}
          <Arrow className="size-3.5" />
        </button>
      )}
    </fieldset>
  )
}
