import { afterEach, expect, test, vi } from 'vitest'
import { formatYMD } from '#/base/dates/dates'
import { periods } from './period'

afterEach(() => vi.useRealTimers())

test.each([
  ['2021-03-07', 'week', '2021-03-01 2021-03-07'],
  ['2021-03-01', 'week', '2021-03-01 2021-03-07'],
  ['2021-03-07', 'lastWeek', '2021-02-22 2021-02-28'],
  ['2021-01-01', 'week', '2020-12-28 2021-01-03'],
  ['2021-01-15', 'month', '2021-01-01 2021-01-31'],
  ['2021-01-15', 'lastMonth', '2020-12-01 2020-12-31'],
  ['2020-03-31', 'lastMonth', '2020-02-01 2020-02-29'],
] as const)('on %s, %s is %s', (today, period, days) => {
  vi.setSystemTime(new Date(`${today}T23:30`))
  const { start, end } = periods[period].range() ?? {}
  expect(`${formatYMD(start)} ${formatYMD(end)}`).toBe(days)
})
