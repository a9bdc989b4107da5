import type { ReactNode } from 'react'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { Tile, type TileProps } from '#/widgets/form/tile'
import type { Choices } from '#/widgets/pickers/choices-view'
import { ChoiceLabels } from './choice-labels'

interface ChoiceMultiLabelTileProps<T> extends TileProps {
  controller: ValueController<T[]>
  choices: Choices<T>
  canCollapsable?: boolean
  /** Labels at the end, for example to add a choice: what the value gets shows as a label too. */
  extraActions?: ReactNode
}

/** A row that shows its choices as labels, to choose any number of them. */
export function ChoiceMultiLabelTile<T>({
  controller: given,
  choices,
  canCollapsable = true,
  extraActions,
  ...tile
}: ChoiceMultiLabelTileProps<T>) {
  const [controller, value, isRequired] = useController(given)
  return (
    <Tile {...tile} required={isRequired} suffixHold={false}>
      <ChoiceLabels
        label={tile.label}
        choices={choices}
        selectedItems={value ?? []}
        minSelection={isRequired ? 1 : 0}
        canCollapsable={canCollapsable}
        extraActions={extraActions}
        onSelectedItemsChanged={selected => {
          controller.value = [...selected]
        }}
      />
    </Tile>
  )
}
