/*
 * Tests that `Nationality.of` ends a name in exactly one 族.
 */
import { expect, test } from 'vitest'
import { Nationality } from './reference-values'

test.each(['回', '回族', '回族族'])('calls %s 回族', name => {
  expect(Nationality.of(1, name).name).toBe('回族')
})
