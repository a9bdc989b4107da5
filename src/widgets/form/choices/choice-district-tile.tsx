import { type DistrictsPickerValue, formatDistricts } from '#/models/places/district'
import { showDistrictsPicker } from '#/widgets/pickers/districts-picker'
import { ChoiceTile, type ChoiceTileProps } from './choice-tile'

/** A row for a province and a city. */
export function ChoiceDistrictTile(tile: ChoiceTileProps<DistrictsPickerValue>) {
  return (
    <ChoiceTile
      valueFormatter={formatDistricts}
      {...tile}
      onShowPicker={(value, popup) => showDistrictsPicker({ ...popup, value })}
    />
  )
}
