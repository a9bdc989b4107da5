import { range } from '#/base/numbers'
import { AgeRange, SalaryRange } from '#/models/values/age-salary-ranges'
import { ChoiceTile, type ChoiceTileProps } from '#/widgets/form/choices/choice-tile'
import { showAgeRangePicker, showSalaryRangePicker } from './range-picker'

// What the wheels offer. Others can be typed.
const ages = range(20, 60)
const salaries = [...range(0, 9500, 500), ...range(10_000, 15_000, 1000)]

export function ChoiceAgeRangeTile(tile: ChoiceTileProps<AgeRange>) {
  return (
    <ChoiceTile
      valueFormatter={AgeRange.formatter}
      {...tile}
      onShowPicker={(value, { isRequired }) =>
        showAgeRangePicker({ isRequired, choices: ages, value })
      }
    />
  )
}

export function ChoiceSalaryRangeTile(tile: ChoiceTileProps<SalaryRange>) {
  return (
    <ChoiceTile
      valueFormatter={SalaryRange.formatter}
      {...tile}
      onShowPicker={(value, { isRequired }) =>
        showSalaryRangePicker({ isRequired, choices: salaries, value })
      }
    />
  )
}
