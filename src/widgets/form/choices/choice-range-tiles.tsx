import { AgeRange, SalaryRange } from '#/models/values/age-salary-ranges'
import { showAgeRangePicker, showSalaryRangePicker } from '#/widgets/pickers/range-picker'
import { ChoiceTile, type ChoiceTileProps } from './choice-tile'

interface ChoiceRangeTileProps<T> extends ChoiceTileProps<T> {
  /** The numbers on the wheels, in ascending order. Others can be typed. */
  choices: readonly number[]
}

export function ChoiceAgeRangeTile({ choices, ...tile }: ChoiceRangeTileProps<AgeRange>) {
  return (
    <ChoiceTile
      valueFormatter={AgeRange.formatter}
      {...tile}
      onShowPicker={(value, { isRequired }) => showAgeRangePicker({ isRequired, choices, value })}
    />
  )
}

export function ChoiceSalaryRangeTile({ choices, ...tile }: ChoiceRangeTileProps<SalaryRange>) {
  return (
    <ChoiceTile
      valueFormatter={SalaryRange.formatter}
      {...tile}
      onShowPicker={(value, { isRequired }) =>
        showSalaryRangePicker({ isRequired, choices, value })
      }
    />
  )
}
