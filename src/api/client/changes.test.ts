import { expect, test } from 'vitest'
import { Freshness } from './changes'

test('an older call that fails does not make the newer answer stale', async () => {
  const freshness = new Freshness()
  const older = freshness.askAnew(() => new Promise((_, fail) => setTimeout(fail)))
  await freshness.askAnew(() => Promise.resolve())
  await older.catch(() => {})
  expect(freshness.isStale).toBe(false)
})
