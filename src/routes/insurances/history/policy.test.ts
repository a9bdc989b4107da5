import { expect, test } from 'vitest'
import { addDays } from '#/base/dates/dates'
import { InsurancePeriod } from '#/models/values/insurance-period'
import { canSubstitute, isPayExpired, type Policy, productTitle } from './policy'

const { day, month, year } = InsurancePeriod
const inDays = (days: number) => addDays(new Date(), days)

const running: Policy = {
  id: 1,
  productName: '无忧',
  period: year,
  quantity: 1,
  startTime: inDays(-5),
  endTime: inDays(360),
  paid: true,
  substitutes: 2,
  maxSubstitutes: 3,
  aunties: [],
}

test.each<[string, Partial<Policy>, string]>([
  ['running', {}, 'substitute'],
  ['used up', { substitutes: 3 }, ''],
  ['monthly', { period: month }, ''],
  ['ended', { endTime: inDays(-1) }, ''],
  ['unpaid', { paid: false, startTime: inDays(2) }, 'pay'],
  ['unpaid and begun', { paid: false }, ''],
  ['unpaid without a start', { paid: false, startTime: undefined }, ''],
])('what can be done with a policy that is %s', (_, change, action) => {
  const policy = { ...running, ...change }
  expect(canSubstitute(policy)).toBe(action === 'substitute')
  expect(!policy.paid && !isPayExpired(policy)).toBe(action === 'pay')
})

test.each([
  [year, 2, '无忧(年)'],
  [month, 1, '无忧(月)'],
  [month, 3, '无忧(3个月)'],
  [day, 0, '无忧(1天)'],
  [undefined, 5, '无忧'],
])('%$: the title names the period', (period, quantity, title) => {
  expect(productTitle({ ...running, period, quantity })).toBe(title)
})
