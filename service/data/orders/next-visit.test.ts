/*
 * Checks `nextVisit` against a table of rules, each with a moment to search from and the expected
 * answer.
 */
import { expect, test } from 'vitest'
import { timeOf } from '../../base/time'
import { nextVisit } from './next-visit'

// All start on Wednesday, 3 January 2024.
test.each([
  ['before the start', 2, 1, '5', 0, '2024-01-01', '2024-01-03 08:00:00'],
  ['every third day', 1, 3, '', 0, '2024-01-04', '2024-01-06 09:30:00'],
  ['moved off the weekend', 1, 3, '', 1, '2024-01-07', '2024-01-08 09:30:00'],
  ['later in the same week', 2, 2, '1,5', 0, '2024-01-04', '2024-01-05 09:30:00'],
  ['every other week', 2, 2, '1,5', 0, '2024-01-06', '2024-01-15 09:30:00'],
  ['a day that February lacks', 3, 1, '31', 0, '2024-02-01', '2024-03-31 09:30:00'],
])('%s', (_, cycletype, cycleinterval, cycleday, weekendpostponed, after, next) => {
  // The start is at 08:00 but the cycle at 09:30, so the expected hour shows whether the start
  // itself or a later round was returned.
  const start = { starttime: timeOf('2024-01-03 08:00:00'), cycletime: '09:30' }
  const rule = { ...start, cycletype, cycleinterval, cycleday, weekendpostponed }
  expect(nextVisit(rule, timeOf(`${after} 00:00:00`))).toBe(timeOf(next))
})
