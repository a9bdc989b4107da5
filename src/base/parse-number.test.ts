import { expect, test } from 'vitest'
import { parseTyped, parseTypedWhole } from './parse-number'

test.each([
  ['１，５００．５０', 1500.5],
  [' 1,234,567 ', 1234567],
  ['80元', 80],
  ['￥79。9', 79.9],
  ['¥ 1,500.00', 1500],
  ['3000 元/月', 3000],
  ['-5', -5],
  // Whoever types these may mean another amount than the digits say.
  ['500，5', undefined],
  ['1.5万元', undefined],
  ['3天半', undefined],
  ['10%', undefined],
  ['80-100', undefined],
  ['', undefined],
])('"%s" was typed for %s', (text, number) => {
  expect(parseTyped(text)).toBe(number)
})

test('a whole number may be typed with its cents, but not lose them', () => {
  expect(['1500.00', '1920.5'].map(parseTypedWhole)).toEqual([1500, undefined])
})
