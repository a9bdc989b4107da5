/*
 * Holds the clock at 18:00 on 30 December 2026, so that a birthday today must still count after
 * its midnight has passed, and others fall beyond New Year.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ageOf, daysToBirthday } from './birthdays'

beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 11, 30, 18) }))
afterEach(() => vi.useRealTimers())

test.each([
  ['1976-12-30', 50, 0],
  ['1976-12-31', 49, 1],
  ['1976-12-29', 50, 364],
  ['1977-01-02', 49, 3],
  ['1976-02-29', 50, 61],
])('who was born on %s is %i and has %i days to go', (birthday, age, days) => {
  expect([ageOf(birthday), daysToBirthday(birthday)]).toEqual([age, days])
})
