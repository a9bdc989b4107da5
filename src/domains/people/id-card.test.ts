import { expect, test } from 'vitest'
import { formatYMD } from '#/base/dates/dates'
import { readIdCardNo } from './id-card'

test.each([
  ['5001121975030', undefined, undefined, false],
  ['50011219750309', '1975-03-09', undefined, false],
  ['50011219750309001', '1975-03-09', '男', false],
  [' 50011219750309000X ', '1975-03-09', '女', true],
  // A 2 typed for the 1: nobody was born there.
  ['50011229750309000X', undefined, '女', true],
  ['5001121975023000X1', undefined, undefined, true],
])('the number "%s" tells the birthday %s and the gender %s', (number, ...told) => {
  const { birthday, gender, isComplete } = readIdCardNo(number)
  expect([formatYMD(birthday), gender?.name, isComplete]).toEqual(told)
})
