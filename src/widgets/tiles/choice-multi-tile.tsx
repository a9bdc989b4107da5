import { choiceText } from '#/models/choice'
import type { Choices } from '../choices-view'
import { showKeyedListPicker } from '../keyed-list/keyed-list-picker'
import { showLabelPicker } from '../labels/label-picker'
import { ChoiceTile, type ChoiceTileProps } from './choice-tile'

interface ChoiceMultiTileProps<T> extends ChoiceTileProps<T[]> {
  /** Labels at the bottom of the screen, or a page from A to Z for long lists. */
  pickerType: 'normal' | 'keyedlist'
  choices: Choices<T>
  choiceFormatter?: (choice: T) => string
}

/** A row to choose any number of choices, in the order in which they are picked. */
export function ChoiceMultiTile<T>({
  pickerType,
  choices,
  choiceFormatter = choiceText,
  ...tile
}: ChoiceMultiTileProps<T>) {
  async function pick(value: T[] = []) {
    if (pickerType === 'normal') {
      return showLabelPicker({
        title: tile.hintText,
        isRequired: tile.required,
        choices,
        selected: value,
        choiceFormatter,
      })
    }
    const data = await showKeyedListPicker({
      items: choices,
      selectedItems: value,
      itemFormatter: choiceFormatter,
    })
    return data && { action: 'confirm' as const, data }
  }

  return (
    <ChoiceTile
      valueFormatter={value => value.map(choiceFormatter).join('，')}
      {...tile}
      onShowPicker={pick}
    />
  )
}
