import type { DateRange } from '#/base/dates/date-range'
import { addDays, formatYMD, today } from '#/base/dates/dates'
import { startOfMonth } from '#/base/dates/months'

/** The days that a statistic is asked for. */
export interface Period {
  readonly name: string
  /** Asked at each load, since "this week" moves on while the screen is open. */
  readonly range: () => DateRange | undefined
}

function week(name: string, weeksAgo: number): Period {
  function range() {
    const now = today()
    const monday = addDays(now, -((now.getDay() + 6) % 7) - 7 * weeksAgo)
    return { start: monday, end: addDays(monday, 6) }
  }
  return { name, range }
}

function month(name: string, monthsAgo: number): Period {
  function range() {
    const start = startOfMonth(today(), -monthsAgo)
    return { start, end: addDays(startOfMonth(start, 1), -1) }
  }
  return { name, range }
}

export const customPeriod = (range?: DateRange): Period => ({ name: '自定义', range: () => range })

export const periods = {
  all: { name: '不限', range: () => undefined },
  week: week('本周', 0),
  lastWeek: week('上周', 1),
  month: month('本月', 0),
  lastMonth: month('上月', 1),
  custom: customPeriod(),
} satisfies Record<string, Period>

/** A custom one reads as its days. */
export function periodText({ name, range }: Period) {
  const { start, end } = range() ?? {}
  if (name !== periods.custom.name || !start) return name
  return formatYMD(start) + (end ? ` - ${formatYMD(end)}` : '至今')
}
