import { afterEach, expect, test, vi } from 'vitest'
import { birthdayText } from './birthday-text'
import { tryParse } from './dates'

afterEach(() => {
  vi.useRealTimers()
})

test.each([
  ['2024-12-30 18:00', '1975-12-30', '1975年12月30日(今天)'],
  ['2024-12-30 18:00', '1975-01-01', '1975年01月01日(后天)'],
  ['2024-12-30 18:00', '1975-01-06', '1975年01月06日(下周一)'],
  ['2024-12-30 18:00', '1975-12-29', '1975年12月29日'],
  // Born on a day that this year does not have.
  ['2023-02-28 18:00', '1976-02-29', '1976年02月29日(明天)'],
])('on %s says of %s "%s"', (now, birthday, text) => {
  vi.useFakeTimers({ now: tryParse(now) })
  expect(birthdayText(tryParse(birthday))).toBe(text)
})
