import { confirmed } from '#/models/route-result'
import { ChoiceTile, type ChoiceTileProps } from '#/widgets/form/choices/choice-tile'
import type { PickingOptions } from '#/widgets/pickers/entity-picker'

interface PersonTileProps<T> extends ChoiceTileProps<T> {
  label: string
  showPicker: (options: PickingOptions<T>) => Promise<readonly T[] | undefined>
  /** For a picker that is not to start with the row's person, or not to show who is picked. */
  picking?: Pick<PickingOptions<T>, 'picked' | 'showPicked'>
}

/** A row for one auntie or customer of the register. */
export function PersonTile<T>({ showPicker, picking, ...tile }: PersonTileProps<T>) {
  async function pick(person?: T) {
    const picked = await showPicker({ maxSelection: 1, picked: person ? [person] : [], ...picking })
    return confirmed(picked?.[0])
  }

  return <ChoiceTile hintText={`请选择${tile.label}`} {...tile} onShowPicker={pick} />
}
