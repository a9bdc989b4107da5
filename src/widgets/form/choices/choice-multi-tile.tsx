import { confirmed } from '#/models/route-result'
import { choiceText } from '#/models/values/choice'
import type { PopupOptions } from '#/widgets/overlays/bottom-popup'
import type { Choices } from '#/widgets/pickers/choices-view'
import { showKeyedListPicker } from '#/widgets/pickers/keyed-list-picker'
import { showLabelPicker } from '#/widgets/pickers/label-picker'
import { ChoiceTile, type ChoiceTileProps } from './choice-tile'

interface ChoiceMultiTileProps<T> extends ChoiceTileProps<T[]> {
  /** Labels at the bottom of the screen, or a page from A to Z for long lists. */
  pickerType: 'normal' | 'keyedlist'
  choices: Choices<T>
  choiceFormatter?: (choice: T) => string
  /** Files the choices on the page by how surnames sound. */
  namesOf?: 'people'
}

/** A row to choose any number of choices, in the order in which they are picked. */
export function ChoiceMultiTile<T>({
  pickerType,
  choices,
  choiceFormatter = choiceText,
  namesOf,
  ...tile
}: ChoiceMultiTileProps<T>) {
  async function pick(selectedItems: T[] = [], popup: PopupOptions) {
    const list = { items: choices, itemFormatter: choiceFormatter, selectedItems }
    if (pickerType === 'normal') return showLabelPicker({ ...popup, ...list })
    const picked = await showKeyedListPicker({
      ...list,
      namesOf,
      minSelection: popup.isRequired ? 1 : 0,
    })
    return confirmed(picked)
  }

  return (
    <ChoiceTile
      valueFormatter={value => value.map(choiceFormatter).join('，')}
      {...tile}
      onShowPicker={pick}
    />
  )
}
