/*
 * Tests that a missing code gives the 所有 entry, whereas an unknown one gives undefined.
 */
import { expect, test } from 'vitest'
import { JobType } from './job-type'

test('no code stands for all types, an unknown one for none', () => {
  expect(JobType.parse(undefined)).toBe(JobType.values[0])
  expect(JobType.parse(1)).toBe(JobType.times)
  expect(JobType.parse(7)).toBeUndefined()
})
