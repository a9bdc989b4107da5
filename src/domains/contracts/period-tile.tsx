import type { DateRange } from '#/base/dates/date-range'
import type { ValueController } from '#/base/state/value-controller'
import { ChoiceDateRangeTile } from '#/widgets/form/choices/choice-date-range-tile'

interface PeriodTileProps {
  label: string
  controller: ValueController<DateRange>
}

const earliest = new Date(1949, 9, 1)

/** A row for the first and the last day of a contract, or of an auntie's time on it. */
export function PeriodTile(tile: PeriodTileProps) {
  return (
    <ChoiceDateRangeTile
      {...tile}
      pickMode="ymd"
      minDate={earliest}
      allowInfinity={false}
      formatString="yyyy年MM月dd日"
    />
  )
}

/** The check of such a row. */
export const wholePeriod = (toast: string) => (period?: DateRange) =>
  !(period?.start && period.end) && toast
