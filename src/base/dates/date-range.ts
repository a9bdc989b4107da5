import { format, startOfDay, today } from './dates'
import { addMonths } from './months'

/** A span of whole days; either end may be open. */
export interface DateRange {
  readonly start?: Date
  readonly end?: Date
}

export function dateRange(start: Date | undefined, end: Date | undefined): DateRange {
  return { start: start && startOfDay(start), end: end && startOfDay(end) }
}

export const pastMonth = (day = today()): DateRange => ({ start: addMonths(day, -1), end: day })

export const pastYear = (): DateRange => ({ start: addMonths(today(), -12), end: today() })

export const nextYear = (): DateRange => ({ start: today(), end: addMonths(today(), 12) })

/** "2024年03月01日 至 2024年05月31日", and "2024年03月01日 至今" as long as it lasts. */
export function rangeText({ start, end }: DateRange, pattern = 'yyyy年MM月dd日') {
  return `${format(start, pattern) ?? ''} ${end ? `至 ${format(end, pattern)}` : '至今'}`
}
