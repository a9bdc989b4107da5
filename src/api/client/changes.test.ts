import { expect, test } from 'vitest'
import { changes, Freshness, type Topic } from './changes'

test('an older call that fails does not make the newer answer stale', async () => {
  const freshness = new Freshness()
  const older = freshness.askAnew(() => new Promise((_, fail) => setTimeout(fail)))
  await freshness.askAnew(() => Promise.resolve())
  await older.catch(() => {})
  expect(freshness.isStale).toBe(false)
})

test('what takes over a save still asks for what else has changed', () => {
  const freshness = new Freshness(['stores', 'staff'])
  const isStaleAfter = (...saves: Topic[][]) => {
    for (const topics of saves) changes.announce(...topics)
    freshness.renew()
    return freshness.isStale
  }
  expect(isStaleAfter(['stores', 'staff'])).toBe(false)
  expect(isStaleAfter(['jobs'], ['stores'])).toBe(false)
  expect(isStaleAfter(['staff'], ['stores'])).toBe(true)
  freshness.startOver()
  expect(isStaleAfter(['stores'], ['stores'])).toBe(true)
})
