/*
 * Tests when two coded values count as the same, and how lists of codes are turned into values.
 * The objects are written out anew on purpose, because equality has to come from the code and not
 * from identity.
 */
import { expect, test } from 'vitest'
import { filterByCodes, keepCodes, same, withCodes } from './codes'
import type { Basic } from './value-class'

test('values of reference lists are the same by their code, and without one only as objects', () => {
  const nurse: Basic = { code: 0, name: '月嫂' }
  expect(same(nurse, { code: 0, name: '月嫂（新）' })).toBe(true)
  expect(same(nurse, { code: 1, name: '月嫂' })).toBe(false)
  expect(same(nurse, undefined)).toBe(false)
  expect(same(undefined, undefined)).toBe(true)

  // An empty code identifies nothing, so `typed` equals itself but not a copy.
  const typed = { code: '' }
  expect(same(typed, typed)).toBe(true)
  expect(same(typed, { code: '' })).toBe(false)
  expect(same<{ code?: string }>({}, {})).toBe(false)
})

test('codes give the values that are known, in their own order or in that of the list', () => {
  const [cook, nurse] = [{ code: 0 }, { code: 1 }]
  const values = [cook, nurse, { code: 2 }]
  // No value has the code 7: the first two calls drop it, while `keepCodes` makes one named after
  // it.
  expect(withCodes(values, [1, 7, 0])).toEqual([nurse, cook])
  expect(filterByCodes(values, [1, 7, 0])).toEqual([cook, nurse])
  expect(keepCodes(values, [1, 7])).toEqual([nurse, { code: 7, name: '7' }])
})
