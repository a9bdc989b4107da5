import { startOfDay } from './dates'

/** A span of whole days; either end may be open. */
export interface DateRange {
  readonly start?: Date
  readonly end?: Date
}

export function dateRange(start: Date | undefined, end: Date | undefined): DateRange {
  return { start: start && startOfDay(start), end: end && startOfDay(end) }
}
