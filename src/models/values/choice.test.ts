/*
 * Tests what a tap does to the chosen list within its limits, and which part of a record serves as
 * its key. Each letter is one choice, so a string is spread into a list and joined again.
 */
import { expect, test } from 'vitest'
import { choiceKey, toggleChoice } from './choice'

test.each([
  { chosen: 'AB', tap: 'C', gives: 'ABC' },
  { chosen: 'AB', tap: 'A', gives: 'B' },
  { chosen: 'AB', tap: 'C', limits: { max: 2 }, gives: 'AB' },
  { chosen: 'A', tap: 'C', limits: { max: 1 }, gives: 'C' },
  { chosen: 'A', tap: 'A', limits: { min: 1 }, gives: 'A' },
  { chosen: 'AB', tap: 'A', limits: { min: 1 }, gives: 'B' },
])(
  'with $chosen chosen, a tap on $tap gives $gives ($limits)',
  ({ chosen, tap, limits, gives }) => {
    expect(toggleChoice([...chosen], tap, limits).join('')).toBe(gives)
  },
)

test('a choice is the same when its list was loaded anew', () => {
  // Code 0 is a key, since only undefined and the empty text are passed over; `{ min: 20 }` has no
  // such part and goes by its JSON.
  const keys = [
    { code: 0, name: '汉' },
    { code: '', name: '汉' },
    { id: 7 },
    { min: 20 },
    7,
    undefined,
  ]
  expect(keys.map(choiceKey)).toEqual([0, '汉', 7, '{"min":20}', 7, undefined])
})
