import { type ReactNode, useState } from 'react'
import { type DateRange, dateRange, nextYear } from '#/base/dates/date-range'
import { today } from '#/base/dates/dates'
import { normalize } from '#/base/numbers'
import { type PopupOptions, showBottomPopup } from '#/widgets/overlays/bottom-popup'
import { DateWheels } from './date-wheels'

export interface DateRangeLimits {
  pickMode?: 'ym' | 'ymd'
  minDate?: Date
  maxDate?: Date
  /** The range may have no end: "至今". */
  allowInfinity?: boolean
  /** The start may pass the end that the range came with, and then takes the end along. */
  canPassEnd?: boolean
}

interface DateRangePickerOptions extends DateRangeLimits, PopupOptions {
  /** Where the wheels start, else on the year from today. */
  range?: DateRange
}

export function showDateRangePicker({
  title,
  isRequired,
  range = nextYear(),
  ...limits
}: DateRangePickerOptions) {
  const start = fitted(range, limits)
  return showBottomPopup<DateRange>({
    title,
    isRequired,
    value: start,
    content: report => (
      <DateRangePicker {...limits} showIndicator initialValue={start} onChanged={report} />
    ),
  })
}

/**
 * Asks which days a list or a statistic shows. The wheels start on the present ones, and can go
 * anywhere from there. Gives nothing unless it was confirmed.
 */
export async function pickShownDays(options: Omit<DateRangePickerOptions, 'isRequired'>) {
  const result = await showDateRangePicker({ ...options, isRequired: true, canPassEnd: true })
  return result?.action === 'confirm' ? result.data : undefined
}

interface DateRangePickerProps extends DateRangeLimits {
  initialValue: DateRange
  /** Names the two halves. */
  showIndicator?: boolean
  onChanged: (range: DateRange) => void
}

/** The wheels of a start and of an end, which never comes before it. */
export function DateRangePicker({
  initialValue,
  showIndicator,
  onChanged,
  pickMode = 'ymd',
  minDate,
  maxDate,
  allowInfinity,
  canPassEnd,
}: DateRangePickerProps) {
  const [{ start, end }, setRange] = useState(initialValue)

  function change(start: Date | undefined, end: Date | undefined) {
    const range = dateRange(start, end && normalize(end, start))
    setRange(range)
    onChanged(range)
  }

  return (
    <div className="flex min-h-0 flex-1 gap-2.5">
      <Half label="开始日期" showIndicator={showIndicator}>
        <DateWheels
          pickMode={pickMode}
          min={minDate}
          max={canPassEnd ? maxDate : (initialValue.end ?? maxDate)}
          value={start}
          itemExtent={35}
          onChanged={start => change(start, end)}
        />
      </Half>
      <Half label="结束日期" showIndicator={showIndicator}>
        <DateWheels
          pickMode={pickMode}
          min={start}
          max={maxDate}
          allowInfinity={allowInfinity}
          value={end}
          itemExtent={35}
          onChanged={end => change(start, end)}
        />
      </Half>
    </div>
  )
}

interface HalfProps {
  label: string
  showIndicator?: boolean
  children: ReactNode
}

function Half({ label, showIndicator, children }: HalfProps) {
  return (
    <fieldset aria-label={label} className="flex min-w-0 flex-1 flex-col">
      {showIndicator && <div className="shrink-0 pt-2 text-center text-hint">{label}</div>}
      {children}
    </fieldset>
  )
}

/** The range as the wheels show it when they open. */
function fitted(
  { start = today(), end }: DateRange,
  { minDate, maxDate, allowInfinity }: DateRangeLimits,
) {
  const wanted = end ?? (allowInfinity ? undefined : normalize(today(), start))
  const last = wanted && normalize(wanted, minDate, maxDate)
  return dateRange(normalize(start, minDate, last ?? maxDate), last)
}
