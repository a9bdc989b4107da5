import { expect, test } from 'vitest'
import { monthDaysText, weekdaysText } from './day-lists'

test.each([
  [[7, 6, 6], '周末'],
  [[5, 6, 7], '星期五至星期天'],
  [[1, 2], '星期一,星期二'],
  [[5, 3, 1, 2], '星期一至星期三,星期五'],
  [[], undefined],
  [undefined, undefined],
])('writes the weekdays %j as "%s"', (days, text) => {
  expect(weekdaysText(days)).toBe(text)
})

test('sorts days of the month as numbers', () => {
  expect(monthDaysText([3, 1, 2, 10, 11, 20])).toBe('1号至3号,10号,11号,20号')
})
