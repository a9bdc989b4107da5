import { expect, test } from 'vitest'
import { formatYMD } from '#/base/dates/dates'
import { type CalendarFormat, daysOf, turned } from './calendar-page'

test.each<[CalendarFormat, string, 1 | -1, string, string]>([
  ['week', '2026-12-26', 1, '2026-12-27', '2027-01-02'],
  ['twoWeeks', '2027-01-03', -1, '2026-12-20', '2027-01-02'],
  ['month', '2026-01-31', 1, '2026-02-01', '2026-02-28'],
  ['month', '2026-06-15', -1, '2026-04-26', '2026-06-06'],
])('the %s of %s, turned by %i, runs from %s to %s', (format, day, by, first, last) => {
  const days = daysOf(turned({ format, focus: new Date(`${day}T00:00`) }, by))
  expect([formatYMD(days[0]), formatYMD(days.at(-1))]).toEqual([first, last])
})
