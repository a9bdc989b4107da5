import { formatCn, formatCnYMD } from '#/base/dates/dates'
import type { Time } from '#/models/values/time'
import {
  showDatePicker,
  showDateTimePicker,
  showTimePicker,
} from '#/widgets/pickers/datetime/date-picker'
import { ChoiceTile, type ChoiceTileProps } from './choice-tile'

interface ChoiceDateTileProps extends ChoiceTileProps<Date> {
  minDate?: Date
  maxDate?: Date
  /** The day that the wheels start on as long as there is no value, if not today. */
  nullValue?: Date
}

/** A row for a day. */
export function ChoiceDateTile({ minDate, maxDate, nullValue, ...tile }: ChoiceDateTileProps) {
  return (
    <ChoiceTile
      valueFormatter={formatCnYMD}
      {...tile}
      onShowPicker={(date = nullValue, popup) =>
        showDatePicker({ ...popup, date, minDate, maxDate })
      }
    />
  )
}

interface ChoiceTimeTileProps extends ChoiceTileProps<Time> {
  minuteTicks?: readonly number[]
}

/** A row for an hour and minute of any day. */
export function ChoiceTimeTile({ minuteTicks, ...tile }: ChoiceTimeTileProps) {
  return (
    <ChoiceTile
      valueFormatter={time => time.format()}
      {...tile}
      onShowPicker={(time, popup) =>
        showTimePicker({ ...popup, time, pickMode: 'hm', minuteTicks })
      }
    />
  )
}

interface ChoiceDateTimeTileProps extends ChoiceTileProps<Date> {
  pickMode?: 'ymdhm' | 'ymdhms'
  minDateTime?: Date
  hourTicks?: readonly number[]
  minuteTicks?: readonly number[]
}

/** A row for a moment. */
export function ChoiceDateTimeTile({
  pickMode,
  minDateTime,
  hourTicks,
  minuteTicks,
  ...tile
}: ChoiceDateTimeTileProps) {
  const limits = { pickMode, minDateTime, hourTicks, minuteTicks }
  return (
    <ChoiceTile
      // Where a line is too short, it breaks between day and time.
      valueFormatter={moment => <span className="break-keep">{formatCn(moment)}</span>}
      {...tile}
      onShowPicker={(datetime, popup) => showDateTimePicker({ ...popup, ...limits, datetime })}
    />
  )
}
