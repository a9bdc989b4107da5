import { hasChoice } from '#/models/values/choice'
import { DropDownMenu } from '#/widgets/overlays/drop-down-menu'
import type { Choices } from '#/widgets/pickers/choices-view'

interface QuickPickerProps<T> {
  /** Stands there while nothing is chosen. */
  title: string
  /** The row that chooses nothing. */
  allText?: string
  choices: Choices<T>
  /** `[undefined]` ticks the row that chooses nothing. */
  chosen?: readonly (T | undefined)[]
  /** Its share of a narrow screen's width. */
  className?: string
  onChosen: (chosen: readonly T[]) => void
}

/** A filter above a list, to choose one or all. Also shows several, chosen elsewhere. */
export function QuickPicker<T extends { readonly name?: string }>({
  title,
  allText = title,
  choices,
  chosen = [],
  className = '',
  onChosen,
}: QuickPickerProps<T>) {
  return (
    <DropDownMenu<T | undefined>
      title={title}
      items={
        typeof choices === 'function'
          ? async () => [undefined, ...(await choices())]
          : [undefined, ...choices]
      }
      selectedItems={chosen}
      countStyle="further"
      itemFormatter={item => item?.name ?? allText}
      className={`justify-center ${className}`}
      onItemPicked={item => {
        const isAlone = chosen.length === 1 && hasChoice(chosen, item)
        if (!isAlone) onChosen(item ? [item] : [])
      }}
    />
  )
}
