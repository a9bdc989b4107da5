/*
 * Tests how a time of day is read from loose text, and that times compare by value.
 */
import { expect, test } from 'vitest'
import { equals } from '#/base/equals'
import { normalize } from '#/base/numbers'
import { Time } from './time'

// A piece that is no number becomes 0 without shifting the rest, and a fourth piece is cut off.
test.each([
  ['8', '08:00:00'],
  ['08:30', '08:30:00'],
  ['08:xx:10', '08:00:10'],
  ['08:30:15:99', '08:30:15'],
  ['', '00:00:00'],
  [undefined, '00:00:00'],
])('reads "%s" as %s', (text, time) => {
  expect(Time.parse(text).format()).toBe(time)
})

test('compares by hour, minute and second', () => {
  const opening = new Time(8, 30)
  // `>` uses `valueOf`, the seconds since midnight: 30601 against 30600.
  expect(new Time(8, 30, 1) > opening).toBe(true)
  expect(new Time(7, 59, 59) < opening).toBe(true)
  expect(normalize(new Time(7), opening, new Time(18))).toBe(opening)
  expect(equals(new Time(8, 30), opening)).toBe(true)
  expect(equals(new Time(8, 31), opening)).toBe(false)
})
