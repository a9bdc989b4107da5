import { addDays } from '#/base/dates/dates'
import { startOfMonth } from '#/base/dates/months'

export const calendarFormats = ['week', 'twoWeeks', 'month'] as const
export type CalendarFormat = (typeof calendarFormats)[number]

/** What a calendar shows at a time: so much around this day. */
export interface CalendarPage {
  readonly format: CalendarFormat
  readonly focus: Date
}

/** Whole weeks, from Sunday to Saturday. */
export function daysOf({ format, focus }: CalendarPage): Date[] {
  const start = format === 'month' ? startOfMonth(focus) : focus
  const weeks = {
    week: 1,
    twoWeeks: 2,
    month: Math.ceil((start.getDay() + addDays(startOfMonth(focus, 1), -1).getDate()) / 7),
  }[format]
  return Array.from({ length: weeks * 7 }, (_, index) => addDays(start, index - start.getDay()))
}

export function turned({ format, focus }: CalendarPage, by: 1 | -1): CalendarPage {
  if (format === 'month') return { format, focus: startOfMonth(focus, by) }
  return { format, focus: addDays(focus, by * (format === 'week' ? 7 : 14)) }
}
