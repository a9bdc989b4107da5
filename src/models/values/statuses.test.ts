/*
 * Tests that the code of a complaint can be parsed although the value is not among those to
 * choose.
 */
import { expect, test } from 'vitest'
import { UrgentStatus } from './statuses'

test('a complaint is read but not offered', () => {
  expect(UrgentStatus.parse(999)).toBe(UrgentStatus.complaint)
  expect(UrgentStatus.values).not.toContain(UrgentStatus.complaint)
})
