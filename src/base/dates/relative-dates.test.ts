import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { tryParse } from './dates'
import { human, moment, moment2 } from './relative-dates'

beforeEach(() => {
  vi.useFakeTimers()
})

afterEach(() => {
  vi.useRealTimers()
})

test.each([
  ['2024-05-15 23:00', '2024-05-13', '前天'],
  ['2024-05-15 23:00', '2024-05-16 01:00', '明天'],
  ['2024-05-15 00:30', '2024-05-14 23:59', '昨天'],
  ['2024-05-15', '2024-05-18', '周六'],
  ['2024-05-15', '2024-05-19', '周日'],
  ['2024-05-15', '2024-05-20', '下周一'],
  ['2024-05-15', '2024-05-06', '上周一'],
  ['2024-05-15', '2024-05-05', '05-05'],
  ['2024-05-15', '2024-05-27', '05-27'],
  // The same week of another year, and weeks on both sides of New Year.
  ['2024-05-15', '2023-05-17', '05-17'],
  ['2025-01-03', '2025-01-08', '下周三'],
  ['2025-01-02', '2024-12-30', '周一'],
])('on %s calls %s "%s"', (now, date, text) => {
  vi.setSystemTime(tryParse(now) ?? 0)
  expect(human(tryParse(date), 'MM-dd')).toBe(text)
})

test('leaves out the names of weeks on request', () => {
  vi.setSystemTime(new Date(2024, 4, 15))
  expect(human(new Date(2024, 4, 18), 'dd', false)).toBe('18')
  expect(human(new Date(2024, 4, 16), 'dd', false)).toBe('明天')
})

test.each([
  ['2024-05-15 11:59:00', '刚刚'],
  ['2024-05-15 13:00:00', '刚刚'],
  ['2024-05-15 11:58:59', '今天 11:58'],
  ['2024-05-14 14:03:00', '昨天 14:03'],
  [undefined, undefined],
])('tells %s as "%s"', (date, text) => {
  vi.setSystemTime(new Date(2024, 4, 15, 12))
  expect(moment2(tryParse(date))).toBe(text)
})

const minute = 60
const hour = 60 * minute
const day = 24 * hour

test.each([
  [-44, '几秒前'],
  [-89, '1 分钟前'],
  [-44 * minute, '44 分钟前'],
  [46 * minute, '1 小时内'],
  [3 * hour + 31 * minute, '4 小时内'],
  [-47 * hour, '1 天前'],
  [-29 * day, '29 天前'],
  [-59 * day, '1 个月前'],
  [-100 * day, '3 个月前'],
  [-700 * day, '1 年前'],
  [-1000 * day, '3 年前'],
])('tells %i seconds from now as "%s"', (seconds, text) => {
  vi.setSystemTime(new Date(2024, 4, 15))
  expect(moment(new Date(Date.now() + seconds * 1000))).toBe(text)
})
