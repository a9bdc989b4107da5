/*
 * Tests ages and salaries in both directions: a text is read into bounds, and the bounds are
 * written back in their one usual spelling. Where a text names no number the two kinds part: an
 * age falls back to any age, a salary gives undefined unless the text is 面议.
 */
import { expect, test } from 'vitest'
import { AgeRange, rangeMistake, SalaryRange, unlimited } from './age-salary-ranges'

test.each([
  ['30岁左右', { min: 30, max: 30 }, '30岁'],
  ['30', { min: 30, max: 30 }, '30岁'],
  ['25-35岁', { min: 25, max: 35 }, '25-35岁'],
  ['25岁-35', { min: 25, max: 35 }, '25-35岁'],
  ['40岁以上', { min: 40, max: unlimited }, '40岁以上'],
  ['50岁以内', { min: 0, max: 50 }, '50以内'],
  ['不限', { min: 0, max: unlimited }, undefined],
  ['', { min: 0, max: unlimited }, undefined],
])('reads the age "%s"', (text, range, written) => {
  expect(AgeRange.parse(text)).toEqual(range)
  expect(AgeRange.formatter(range)).toBe(written)
})

test('an age with one bound or none', () => {
  expect(AgeRange.formatter({ min: 30 })).toBe('30岁以内')
  expect(AgeRange.formatter({})).toBeUndefined()
})

// NFKC turns ３０００ into 3000, and 至 or a double dash becomes one hyphen before the text is split
// into its ends.
test.each([
  ['5000左右', { min: 5000, max: 5000 }, '5000'],
  ['5000-6000', { min: 5000, max: 6000 }, '5000-6000'],
  ['8000以上', { min: 8000, max: unlimited }, '8000以上'],
  ['4000以内', { min: 0, max: 4000 }, '4000以内'],
  ['5,000-6,000', { min: 5000, max: 6000 }, '5000-6000'],
  ['３０００元 至 5000元', { min: 3000, max: 5000 }, '3000-5000'],
  ['6000——8000', { min: 6000, max: 8000 }, '6000-8000'],
  ['面议', { min: 0, max: unlimited }, '面议'],
])('reads the salary "%s"', (text, range, written) => {
  expect(SalaryRange.parse(text)).toEqual(range)
  expect(SalaryRange.formatter(range)).toBe(written)
})

test('numbers that are no range are called a mistake, a text without any is not', () => {
  // The first four have digits but do not parse: a unit within a number, words before one, three
  // ends, an empty end. `slice(0, 4)` counts on this order.
  const texts = ['6千-8千', '月薪6000', '5000-6000-7000', '5000-', '', '不限', '看情况', '25-35岁']
  expect(texts.filter(rangeMistake)).toEqual(texts.slice(0, 4))
})

test('a salary that is no number', () => {
  expect(SalaryRange.parse('不限')).toBeUndefined()
  // A `max` of 0 is falsy and reads as open, like a missing one, which defaults to `unlimited`.
  expect(SalaryRange.formatter({ min: 0, max: 0 })).toBe('面议')
  expect(SalaryRange.formatter({ min: 0 })).toBe('面议')
})
