import { type DateRange, rangeText } from '#/base/dates/date-range'
import { fittingSize } from '#/widgets/controls/auto-size-text'
import {
  type DateRangeLimits,
  showDateRangePicker,
} from '#/widgets/pickers/datetime/date-range-picker'
import { ChoiceTile, type ChoiceTileProps } from './choice-tile'

interface ChoiceDateRangeTileProps extends ChoiceTileProps<DateRange>, DateRangeLimits {
  /** Where the picker of an empty row starts. */
  onGetDefaultValue?: () => DateRange
  /** The pattern of both dates. */
  formatString?: string
}

/** A row for a period. Unless its screen says otherwise it picks days, shows months and may still last. */
export function ChoiceDateRangeTile({
  pickMode,
  minDate,
  maxDate,
  allowInfinity = true,
  onGetDefaultValue,
  formatString = 'yyyy年MM月',
  ...tile
}: ChoiceDateRangeTileProps) {
  const limits = { pickMode, minDate, maxDate, allowInfinity }

  function show(range: DateRange) {
    if (!range.start) return undefined
    const text = rangeText(range, formatString)
    return (
      // Where even small letters do not fit, the second date goes below the first.
      <span className="@container w-full break-keep">
        <span style={{ fontSize: fittingSize(text) }}>{text}</span>
      </span>
    )
  }

  return (
    <ChoiceTile
      hintText="请选择 至 请选择"
      valueFormatter={show}
      {...tile}
      onShowPicker={(range = onGetDefaultValue?.(), { isRequired }) =>
        showDateRangePicker({ isRequired, ...limits, range })
      }
    />
  )
}
