/*
 * Tests that the list, the named member and `parse` all hand out the same object, which comparing
 * by `===` depends on; hence `toBe` and not `toEqual`.
 */
import { expect, test } from 'vitest'
import { valueClass } from './value-class'

const Gender = valueClass([
  [2, '女', 'female'],
  [1, '男'],
])

test('a value is one object, whichever way it is reached', () => {
  expect(Gender.values.map(gender => gender.name)).toEqual(['女', '男'])
  expect(Gender.parse(2)).toBe(Gender.female)
  expect(Gender.values[0]).toBe(Gender.female)
  expect(Gender.parse(0)).toBeUndefined()
  expect(Gender.parse(undefined)).toBeUndefined()
})
