import { expect, test } from 'vitest'
import { FormatError, flag, integer, list, named, record, text } from './record'
import { cents, codes, day, ids, looseInteger, minutes, numericText, seconds } from './record-kinds'

const Item = record({ name: text, isOpen: named('is_open', flag), items: list(integer) })

test('reads what is there and writes it back without nulls', () => {
  const item = Item.read({ name: '王', is_open: 2, items: [1, null, 3], other: 'x' })
  expect(item).toEqual({ name: '王', isOpen: true, items: [1, 3] })
  expect(Item.write({ name: undefined, isOpen: false, items: [] })).toEqual({
    is_open: 0,
    items: [],
  })
  expect(Item.read({ name: null })).toEqual({})
})

test.each([
  [[]],
  ['text'],
  [{ name: 5 }],
  [{ is_open: true }],
  [{ items: ['1'] }],
  [{ items: {} }],
])('refuses %j', json => {
  expect(() => Item.read(json)).toThrow(FormatError)
})

test.each([
  { kind: seconds, json: 1600000000, value: new Date(1600000000000), written: 1600000000 },
  { kind: seconds, json: 0, value: undefined },
  { kind: day, json: '2020-05-21', value: new Date(2020, 4, 21), written: '2020-05-21' },
  { kind: day, json: '长期', value: undefined },
  { kind: cents, json: '1999', value: 19.99, written: 1999 },
  { kind: cents, json: 'abc', value: undefined },
  // 4.1 hours are 245.99999999999997 minutes: a save that changes nothing must not lose one.
  { kind: minutes, json: 246, value: 4.1, written: 246 },
  { kind: codes, json: ' a ,,b,', value: ['a', 'b'], written: 'a,b' },
  { kind: codes, json: '', value: [] },
  { kind: ids, json: '3, x,,-1', value: [3, -1], written: '3,-1' },
  { kind: looseInteger, json: '12', value: 12, written: 12 },
  { kind: looseInteger, json: '1.5M', value: undefined },
  { kind: numericText, json: '106.0', value: 106, written: '106.0' },
])('$json travels as $value', ({ kind, json, value, written }) => {
  expect(kind.read(json)).toEqual(value)
  if (value !== undefined) expect(kind.write(value as never)).toBe(written)
})
