import { expect, test } from 'vitest'
import { format, fromTimestamp, inRange, toTimestamp, tryParse } from './dates'

test.each([
  ['yyyy-MM-dd E HH:mm', '2021-03-07 周日 08:05'],
  ['yyyy年MM月dd日 HH点mm分ss秒', '2021年03月07日 08点05分09秒'],
  ['MM月dd日 EEEE', '03月07日 星期日'],
  ['yyyyMMddHHmmss', '20210307080509'],
  ['', ''],
])('writes a date as "%s"', (pattern, written) => {
  expect(format(new Date(2021, 2, 7, 8, 5, 9), pattern)).toBe(written)
})

test.each([
  ['2020-05-21', new Date(2020, 4, 21)],
  ['19900102', new Date(1990, 0, 2)],
  ['2020-05-21 08:30:00', new Date(2020, 4, 21, 8, 30)],
  ['2020-05-21T08:30', new Date(2020, 4, 21, 8, 30)],
  ['2020-05-21T23:30:00Z', new Date(Date.UTC(2020, 4, 21, 23, 30))],
  ['2020-02-30', undefined],
  ['2020-13-01', undefined],
  ['0000-00-00', undefined],
  ['2020-05-21 25:00', undefined],
  ['2020/05/21', undefined],
  ['', undefined],
  [undefined, undefined],
])('reads "%s"', (text, date) => {
  expect(tryParse(text)).toEqual(date)
})

test('drops the fraction of a second, also before 1970', () => {
  expect(toTimestamp(new Date(1999))).toBe(1)
  expect(toTimestamp(new Date(-1500))).toBe(-1)
})

test.each([0, -5, undefined])('takes %s seconds for no date', seconds => {
  expect(fromTimestamp(seconds)).toBeUndefined()
})

test('counts both ends to a range', () => {
  expect(inRange(new Date(1), new Date(1), new Date(1))).toBe(true)
  expect(inRange(new Date(2), new Date(1), new Date(1))).toBe(false)
})

test.each([
  ['20200521T083000', new Date(2020, 4, 21, 8, 30)],
  ['2020-05-21 08', new Date(2020, 4, 21, 8)],
  ['2020-05-21T08:30:00+08', new Date('2020-05-21T00:30:00Z')],
  ['2020-05-21 25:00', undefined],
])('reads the time of %s', (text, date) => {
  expect(tryParse(text)).toEqual(date)
})
