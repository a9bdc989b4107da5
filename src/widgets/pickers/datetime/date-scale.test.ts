/*
 * Checks the arithmetic behind the wheels without drawing any. `turned` places the fields for a
 * start, applies the turns in order and formats the date that comes out, so each case reads as a
 * start, some turns and a result. The scales below cover bounds, a stored date, open ends and
 * ticks.
 */
import { describe, expect, test } from 'vitest'
import { format } from '#/base/dates/dates'
import {
  type DateScale,
  dateOf,
  fieldsFor,
  firstTick,
  itemsBehind,
  openEnd,
  turn,
  wheelsOf,
  withDate,
} from './date-scale'

/**
 * A text of ten characters is a bare date and gets a time, so that it parses as local rather than
 * UTC.
 */
const at = (text: string) => new Date(text.length > 10 ? text : `${text} 00:00`)
const [year, month, day, hour] = [0, 1, 2, 3]

/** The date after turning wheels one after the other; "至今" when there is none. */
function turned(scale: DateScale, start: string | undefined, ...turns: [number, number][]) {
  const fields = turns.reduce(
    (fields, [wheel, item]) => turn(fields, wheel, item, scale),
    fieldsFor(start ? at(start) : undefined, scale),
  )
  // After a turn, fields smaller than the last wheel are dropped and fall to their lowest, so
  // August 31 turned to June gives June 1. An unturned start keeps all six, seconds included.
  const shown = turns.length ? fields.slice(0, Number(wheelsOf(scale.pickMode).at(-1)) + 1) : fields
  return format(dateOf(shown)) ?? '至今'
}

const days: DateScale = { pickMode: 'ymd' }
const summer: DateScale = { pickMode: 'ymd', min: at('2024-05-20'), max: at('2024-08-10') }
/**
 * The stored day lies before the bound: turning to December finds no 20th on offer and takes the
 * first day there, the 27th.
 */
const due = withDate({ pickMode: 'ymd', min: at('2024-12-27') }, at('2024-11-20'))
const openDays: DateScale = { pickMode: 'ymd', allowInfinity: true }
const openMonths: DateScale = { pickMode: 'ym', allowInfinity: true }

test.each([
  ['a day that the month lacks', days, '2023-01-31', [month, 2], '2023-02-28 00:00:00'],
  ['a leap year', days, '2024-01-31', [month, 2], '2024-02-29 00:00:00'],
  ['a day behind the last one', summer, '2024-05-25', [month, 8], '2024-08-10 00:00:00'],
  ['what begins after a day that is over', due, '2024-11-20', [month, 12], '2024-12-27 00:00:00'],
  ['the open end', openDays, '2024-01-15', [month, openEnd], '至今'],
  ['back from the open end', openDays, undefined, [year, 2100], '2100-12-31 00:00:00'],
  [
    'a hidden day that the month lacks',
    openMonths,
    '2024-08-31',
    [month, 6],
    '2024-06-01 00:00:00',
  ],
] as const)('turning to %s', (_, scale, start, turn, date) => {
  expect(turned(scale, start, [...turn])).toBe(date)
})

test('a start beyond the bounds becomes the bound', () => {
  expect(turned(summer, '2025-01-01')).toBe('2024-08-10 00:00:00')
  expect(turned(summer, '2020-12-31')).toBe('2024-05-20 00:00:00')
})

describe('working hours', () => {
  const ticks = { hourTicks: [8, 9, 10, 20], minuteTicks: [0, 30] }
  const from = (min: string): DateScale => ({
    pickMode: 'ymdhm',
    min: firstTick(at(min), ticks),
    ...ticks,
  })

  // A tick counts until its minute is over, so 10:30:33 still fits 10:30 and keeps its seconds.
  // After 20:47 no tick is left, and the search rolls over to 08:00 on June 1.
  test.each([
    ['2024-05-21 10:07:33', '2024-05-21 10:30:00'],
    ['2024-05-21 10:30:33', '2024-05-21 10:30:33'],
    ['2024-05-21 09:47', '2024-05-21 10:00:00'],
    ['2024-05-21 06:10', '2024-05-21 08:00:00'],
    ['2024-05-31 20:47', '2024-06-01 08:00:00'],
  ])('opened at %s they start at %s', (now, start) => {
    expect(turned(from(now), now)).toBe(start)
  })

  test('the first day offers what is left of it, the next one everything', () => {
    const scale = from('2024-05-21 10:07:33')
    expect(itemsBehind([2024, 5, 21], scale)).toEqual([10, 20])
    // The 22nd allows 8 o'clock; back on the 21st only 10 and 20 remain, so the hour moves up to
    // 10.
    expect(turned(scale, '2024-05-21 10:30', [day, 22], [hour, 8], [day, 21])).toBe(
      '2024-05-21 10:30:00',
    )
  })
})
