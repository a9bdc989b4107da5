import { expect, test } from 'vitest'
import { type Basic, same, valueClass } from './value-class'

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

test('values of reference lists are the same by their code, and without one only as objects', () => {
  const nurse: Basic = { code: 0, name: '月嫂' }
  expect(same(nurse, { code: 0, name: '月嫂（新）' })).toBe(true)
  expect(same(nurse, { code: 1, name: '月嫂' })).toBe(false)
  expect(same(nurse, undefined)).toBe(false)
  expect(same(undefined, undefined)).toBe(true)

  const typed = { code: '' }
  expect(same(typed, typed)).toBe(true)
  expect(same(typed, { code: '' })).toBe(false)
  expect(same<{ code?: string }>({}, {})).toBe(false)
})
