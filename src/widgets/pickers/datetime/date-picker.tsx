import { startOfDay } from '#/base/dates/dates'
import type { RouteResult } from '#/models/route-result'
import { Time } from '#/models/values/time'
import { type PopupOptions, showBottomPopup } from '#/widgets/overlays/bottom-popup'
import { type DateScale, dateOf, fieldsFor, firstTick, withDate } from './date-scale'
import { DateWheels } from './date-wheels'

interface DatePickerOptions extends PopupOptions {
  /** Has its place on the wheels whatever else they offer. Without one they start on today. */
  date?: Date
  minDate?: Date
  maxDate?: Date
}

export function showDatePicker({ date, minDate, maxDate, ...popup }: DatePickerOptions) {
  return showWheels(date, { pickMode: 'ymd', min: minDate, max: maxDate }, popup)
}

interface DateTimePickerOptions extends PopupOptions {
  /** Has its place on the wheels whatever else they offer. Without one they start now. */
  datetime?: Date
  pickMode?: 'ymdhm' | 'ymdhms'
  minDateTime?: Date
  hourTicks?: readonly number[]
  minuteTicks?: readonly number[]
}

export function showDateTimePicker({
  datetime,
  pickMode = 'ymdhms',
  minDateTime,
  hourTicks,
  minuteTicks,
  ...popup
}: DateTimePickerOptions) {
  const ticks = { hourTicks, minuteTicks }
  const min = minDateTime && firstTick(minDateTime, ticks)
  return showWheels(datetime, { pickMode, min, ...ticks }, popup)
}

interface TimePickerOptions extends PopupOptions {
  /** Has its place on the wheels whatever else they offer. Without one they start now. */
  time?: Time
  pickMode?: 'hm' | 'hms'
  minuteTicks?: readonly number[]
}

export async function showTimePicker({
  time,
  pickMode = 'hms',
  minuteTicks,
  ...popup
}: TimePickerOptions): Promise<RouteResult<Time> | undefined> {
  const result = await showWheels(time?.toDate(), { pickMode, minuteTicks }, popup)
  return result?.action === 'confirm' ? { ...result, data: Time.of(result.data) } : result
}

function showWheels(date: Date | undefined, limits: DateScale, popup: PopupOptions) {
  // A record or a bound may have a time, a day has none.
  const wholeDay = (date: Date) => (limits.pickMode === 'ymd' ? startOfDay(date) : date)
  const value = date && wholeDay(date)
  const scale = value ? withDate(limits, value) : limits
  const start = wholeDay(dateOf(fieldsFor(value, scale)) as Date)
  return showBottomPopup<Date>({
    ...popup,
    value: start,
    content: report => (
      <DateWheels {...scale} value={start} onChanged={date => date && report(date)} />
    ),
  })
}
