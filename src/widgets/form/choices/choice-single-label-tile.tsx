import { type ReactNode, useState } from 'react'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { hasChoice, withChosen } from '#/models/values/choice'
import { IconButton } from '#/widgets/controls/icon-button'
import { Tile, type TileProps } from '#/widgets/form/tile'
import type { Choices } from '#/widgets/pickers/choices-view'
import { showKeyedListPicker } from '#/widgets/pickers/keyed-list-picker'
import CaretRight from '~icons/ph/caret-right'
import { ChoiceLabels } from './choice-labels'

interface ChoiceSingleLabelTileProps<T> extends TileProps {
  controller: ValueController<T>
  choices: Choices<T>
  /** The only choices with labels, if not all. The others stand in a list of their own. */
  pins?: readonly T[]
  /**
   * Labels behind the choices, for a screen that adds and drops them itself. Without these, a value
   * that is no choice gets a label and keeps it.
   */
  extraChoices?: readonly T[]
  choiceFormatter?: (choice: T) => string
  crossAxisCount?: number
  /** Labels at the end, for example to add a choice: what the value gets shows as a label too. */
  extraActions?: ReactNode
  onValueChanged?: (value: T | undefined) => void
}

/** A row that shows its choices as labels, to choose one of them. */
export function ChoiceSingleLabelTile<T>({
  controller: given,
  choices,
  pins,
  extraChoices,
  choiceFormatter,
  crossAxisCount,
  extraActions,
  onValueChanged,
  ...tile
}: ChoiceSingleLabelTileProps<T>) {
  const [controller, value, isRequired] = useController(given)
  const selectedItems = value === undefined ? [] : [value]

  // The last value from outside the pins stands in front of them, also once another is chosen.
  const [unpinned, setUnpinned] = useState<readonly T[]>([])
  if (pins && value !== undefined && !hasChoice([...unpinned, ...pins], value)) setUnpinned([value])

  function choose([value]: readonly T[]) {
    controller.value = value
    onValueChanged?.(value)
  }

  async function chooseOther() {
    const picked = await showKeyedListPicker({
      items: choices,
      selectedItems,
      itemFormatter: choiceFormatter,
      maxSelection: 1,
    })
    if (picked) choose(picked)
  }

  return (
    <Tile
      {...tile}
      required={isRequired}
      suffixHold={false}
      suffixIcon={
        pins && (
          <IconButton label="更多选项" className="text-hint" onPressed={chooseOther}>
            <CaretRight className="size-4.5" />
          </IconButton>
        )
      }
    >
      <ChoiceLabels
        label={tile.label}
        choices={pins ? withChosen(unpinned, pins) : choices}
        extraItems={pins ? [] : extraChoices}
        selectedItems={selectedItems}
        itemFormatter={choiceFormatter}
        minSelection={isRequired ? 1 : 0}
        maxSelection={1}
        crossAxisCount={crossAxisCount}
        reverseCrossAxis={!!pins}
        extraActions={extraActions}
        onSelectedItemsChanged={choose}
      />
    </Tile>
  )
}
