import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { record, text } from '#/base/records/record'
import { preferences } from '#/platform/preferences'
import { PersistableMemoryCache } from './persistable-memory-cache'

const key = 'basics_cache'
const minute = 60_000

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test('keeps a value for five minutes after its last use', () => {
  const cache = new PersistableMemoryCache<string>()
  cache.data = 'a'
  vi.advanceTimersByTime(4 * minute)
  expect(cache.data).toBe('a')
  vi.advanceTimersByTime(4 * minute)
  expect(cache.data).toBe('a')
  vi.advanceTimersByTime(5 * minute)
  expect(cache.data).toBeUndefined()
})

test('does not trust timers, which sleep with the phone', () => {
  const cache = new PersistableMemoryCache<string>()
  cache.data = 'a'
  vi.setSystemTime(Date.now() + 6 * minute)
  expect(cache.data).toBeUndefined()
})

test('stores a value when its time is over, and brings it back', () => {
  const stored = { key, kind: record({ name: text }) } as const
  const cache = new PersistableMemoryCache(stored)
  cache.data = { name: 'a' }
  expect(preferences.get(key)).toBeUndefined()
  vi.advanceTimersByTime(5 * minute)
  expect(preferences.get(key)).toBe('{"name":"a"}')
  expect(new PersistableMemoryCache(stored).data).toEqual({ name: 'a' })

  cache.remove()
  expect(preferences.get(key)).toBeUndefined()
  expect(cache.data).toBeUndefined()
})

test.each(['{"name": 5}', '[]', '{"na'])('a stored text like %s counts as none', damaged => {
  preferences.set(key, damaged)
  const cache = new PersistableMemoryCache({ key, kind: record({ name: text }) })
  expect(cache.data).toBeUndefined()
})
