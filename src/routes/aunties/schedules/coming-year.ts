import type { DateRange } from '#/base/dates/date-range'
import { dayNumber } from '#/base/dates/dates'
import { startOfMonth } from '#/base/dates/months'

/** Every second month from this one to the same one next year. */
export const monthMarks = (now: Date) => [0, 2, 4, 6, 8, 10, 12].map(n => startOfMonth(now, n))

/** Where each period lies within those thirteen months, in shares of their length. */
export function bands(periods: readonly DateRange[], now: Date) {
  const first = dayNumber(startOfMonth(now))
  const days = dayNumber(startOfMonth(now, 13)) - first
  return periods.flatMap(({ start, end }) => {
    if (!start) return []
    const from = Math.max(dayNumber(start) - first, 0)
    const to = end ? Math.min(dayNumber(end) - first + 1, days) : days
    return from < to ? [{ left: from / days, width: (to - from) / days }] : []
  })
}
