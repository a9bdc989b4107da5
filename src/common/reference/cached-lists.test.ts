import { afterEach, expect, test, vi } from 'vitest'
import { ApiException } from '#/api/client/api-exceptions'
import { changes } from '#/api/client/changes'
import { integer, list, mapOf } from '#/base/records/record'
import { under } from '#/base/records/record-kinds'
import { preferences } from '#/platform/preferences'
import { CachedList } from './cached-list'
import { CachedLists } from './cached-lists'

afterEach(() => vi.useRealTimers())

const even = { even: [2, 4], none: [] }

test('asks once for all lists that one answer brings, and again for one that it lacks', async () => {
  const load = vi.fn(async () => even as Record<string, number[]>)
  const lists = new CachedLists<number, string>(load)
  const [first] = await Promise.all([lists.get('even', 'all'), lists.get('none', 'all')])
  first.push(6)
  expect(await lists.get('even', 'all')).toEqual([2, 4])
  expect(await lists.get('none', 'all')).toEqual([])
  expect(load).toHaveBeenCalledTimes(1)

  await expect(lists.get('odd', 'all')).rejects.toThrow()
  expect(load).toHaveBeenCalledTimes(2)
})

test('fails with the request, and asks again', async () => {
  const load = vi.fn(async () => even)
  const lists = new CachedLists<number, string>(load)
  load.mockRejectedValueOnce(new ApiException(0, '系统繁忙'))
  await expect(lists.get('even')).rejects.toThrow('系统繁忙')
  expect(await lists.get('even')).toEqual([2, 4])
})

test('does not keep what was asked for before a change', async () => {
  let answer = (_: typeof even) => {}
  const old = new Promise<typeof even>(resolve => {
    answer = resolve
  })
  const load = vi.fn(async () => ({ even: [8], none: [] }))
  load.mockReturnValueOnce(old)
  const lists = new CachedLists<number, string>(load, { on: ['jobs'] })
  const running = lists.get('even')
  changes.announce('jobs')
  expect(await lists.get('even')).toEqual([8])
  answer(even)
  await running
  expect(await lists.get('even')).toEqual([8])
})

test('asks once again after a lost answer, and not each time', async () => {
  const load = vi.fn(async () => even)
  const lists = new CachedLists<number, string>(load, { on: ['jobs'] })
  await lists.get('even')
  changes.discard('jobs')
  await lists.get('even')
  await lists.get('even')
  expect(load).toHaveBeenCalledTimes(2)
})

test('writes what was not used for five minutes, and reads it back without asking', async () => {
  vi.useFakeTimers()
  const load = vi.fn(async (key: number) => ({ [key]: [key + 1] }))
  const lists = new CachedLists(load, {
    stored: {
      key: 'district_cache',
      kind: under('districts', mapOf(list(integer))),
    },
  })
  await lists.get(0)
  await lists.get(-2)
  vi.advanceTimersByTime(300_000)
  expect(preferences.get('district_cache')).toBe('{"districts":{"0":[1],"-2":[-1]}}')
  expect(await lists.get(-2)).toEqual([-1])
  expect(load).toHaveBeenCalledTimes(2)
  lists.clear()
  expect(preferences.get('district_cache')).toBeUndefined()
})

test('an app that goes to the background may not come back: its lists are stored at once', async () => {
  const page = Object.assign(new EventTarget(), { hidden: true })
  vi.stubGlobal('document', page)
  const stored = { key: 'basics_cache', kind: mapOf(list(integer)) } as const
  await new CachedLists(async () => even, { stored }).get('even')
  page.dispatchEvent(new Event('visibilitychange'))
  vi.unstubAllGlobals()
  expect(preferences.get('basics_cache')).toBe(JSON.stringify(even))
})

test.each([
  { isPublic: false, list: [6] },
  { isPublic: true, list: [2, 4] },
])(
  'lists in an app that stays open overnight, public: $isPublic',
  async ({ isPublic, list: wanted }) => {
    vi.useFakeTimers()
    const load = vi.fn(async () => ({ even: [6] }))
    load.mockResolvedValueOnce(even)
    const stored = { key: 'basics_cache', kind: mapOf(list(integer)) } as const
    const lists = new CachedLists(load, { stored, isPublic })
    lists.clear()
    expect(await lists.get('even')).toEqual([2, 4])
    vi.advanceTimersByTime(24 * 3600_000)
    expect(await lists.get('even')).toEqual(wanted)
  },
)

test('a single list is asked for again as long as it is empty', async () => {
  const load = vi.fn(async () => ({ list: [1] }))
  load.mockResolvedValueOnce({ list: [] })
  const single = new CachedList(load)
  expect([await single.get(), await single.get(), await single.get()]).toEqual([[], [1], [1]])
  expect(load).toHaveBeenCalledTimes(2)
})

test.each([
  { isPublic: false, list: [2] },
  { isPublic: true, list: [1] },
])(
  'a cache that is first used after a sign-in, public: $isPublic',
  async ({ isPublic, list: wanted }) => {
    changes.announce('session')
    preferences.set('basics_cache', '{"units":[1]}')
    const stored = { key: 'basics_cache', kind: mapOf(list(integer)) } as const
    const lists = new CachedLists(async () => ({ units: [2] }), { stored, isPublic })
    // The app may be ended before anybody asks.
    expect(preferences.get('basics_cache')).toBe(isPublic ? '{"units":[1]}' : undefined)
    expect(await lists.get('units')).toEqual(wanted)
  },
)

test('does not store what has become stale while nobody asked for it', async () => {
  vi.useFakeTimers()
  const lists = new CachedLists(async () => even, {
    stored: { key: 'basics_cache', kind: mapOf(list(integer)) },
  })
  await lists.get('even')
  changes.announce('references')
  vi.runAllTimers()
  expect(preferences.get('basics_cache')).toBeUndefined()
})
