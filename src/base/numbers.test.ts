import { expect, test } from 'vitest'
import { normalize, roundHalfAway, toStringAsFloorGood, toStringAsGood } from './numbers'

test.each([
  [2.5, 3],
  [-2.5, -3],
  [2.4, 2],
])('rounds %d to %d', (number, rounded) => {
  expect(roundHalfAway(number)).toBe(rounded)
})

test.each([
  [12.001, 2, '12'],
  [5.12345, 2, '5.12'],
  [-5.12345, 2, '-5.12'],
  [2.346, 2, '2.35'],
  [19.999, 2, '20'],
  [0.004, 2, '0'],
  [-0.004, 2, '0'],
  [1.25, 1, '1.3'],
  [7.5, 0, '8'],
  [undefined, 2, undefined],
])('writes %d with at most %d decimals', (number, decimals, text) => {
  expect(toStringAsGood(number, decimals)).toBe(text)
})

test.each([
  [9.999, '9.99'],
  [19.99, '19.99'],
  [1.1, '1.1'],
  [65_536.67, '65536.67'],
  [0, '0'],
])('writes %d rounded down, without losing a cent', (number, text) => {
  expect(toStringAsFloorGood(number)).toBe(text)
})

test('keeps a value within its bounds, each of which may be open', () => {
  const [early, middle, late] = [new Date(1), new Date(2), new Date(3)]
  expect(normalize(early, middle, late)).toBe(middle)
  expect(normalize(late, undefined, middle)).toBe(middle)
  expect(normalize(middle, early)).toBe(middle)
  expect(normalize(-1, 0)).toBe(0)
})
