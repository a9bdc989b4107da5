import { expect, test } from 'vitest'
import { dateRange } from './dates/date-range'
import { equals } from './equals'

const morning = new Date(2020, 4, 21, 8, 30)
const evening = new Date(2020, 4, 21, 20)
const nextDay = new Date(2020, 4, 22)

test.each([
  [new Date(5), new Date(5), true],
  [new Date(5), new Date(6), false],
  [dateRange(morning, undefined), dateRange(evening, undefined), true],
  [dateRange(morning, undefined), dateRange(morning, nextDay), false],
  [dateRange(morning, undefined), undefined, false],
  [[1, 2], [1, 2], true],
  [[1, 2], [2, 1], false],
  [[1], [1, 2], false],
  [undefined, undefined, true],
  [undefined, [], false],
  [{ a: 1 }, { b: 1 }, false],
])('%j and %j: %s', (a, b, equal) => {
  expect(equals(a, b)).toBe(equal)
  expect(equals(b, a)).toBe(equal)
})
