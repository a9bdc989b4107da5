import { expect, test } from 'vitest'
import { tryParse } from '#/base/dates/dates'
import { bands } from './coming-year'

// From 1 December 2025 to 31 December 2026 there are 396 days.
const now = new Date(2025, 11, 20, 15)

test.each([
  ['one day, whatever its hours', '2025-12-02 18:00:00', '2025-12-02 09:00:00', [[1, 1]]],
  ['longer than the chart at both ends', '2020-01-01', '2030-01-01', [[0, 396]]],
  ['its last day', '2026-12-31', '2027-03-01', [[395, 1]]],
  ['no end', '2026-01-01', undefined, [[31, 365]]],
  ['over before this month', '2025-01-01', '2025-11-30', []],
  ['beginning after the chart', '2027-01-01', undefined, []],
  ['no start', undefined, '2026-03-01', []],
])('a schedule in the chart: %s', (_, start, end, days) => {
  const drawn = bands([{ start: tryParse(start), end: tryParse(end) }], now)
  expect(drawn.map(({ left, width }) => [left, width].map(n => Math.round(n * 396)))).toEqual(days)
})
