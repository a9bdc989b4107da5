import { dayNumber } from '#/base/dates/dates'

interface Period {
  start?: Date
  /** None as long as it lasts. */
  end?: Date
}

const monthStart = (now: Date, later: number) =>
  new Date(now.getFullYear(), now.getMonth() + later, 1)

/** Every second month from this one to the same one next year. */
export const monthMarks = (now: Date) => [0, 2, 4, 6, 8, 10, 12].map(n => monthStart(now, n))

/** Where each period lies within those thirteen months, in shares of their length. */
export function bands(periods: readonly Period[], now: Date) {
  const first = dayNumber(monthStart(now, 0))
  const days = dayNumber(monthStart(now, 13)) - first
  return periods.flatMap(({ start, end }) => {
    if (!start) return []
    const from = Math.max(dayNumber(start) - first, 0)
    const to = end ? Math.min(dayNumber(end) - first + 1, days) : days
    return from < to ? [{ left: from / days, width: (to - from) / days }] : []
  })
}
