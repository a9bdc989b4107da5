import { expect, test, vi } from 'vitest'
import { integer, list, orNull, record, required, text, withDefault } from '#/base/records/record'
import { codes, day, seconds } from '#/base/records/record-kinds'
import { apiClient } from './api-client'
import { ApiException, TransportError, UnsureError } from './api-exceptions'
import { Freshness } from './changes'
import { NoContent, question, save, setting } from './endpoint'
import { setTransport } from './send'
import { sendings } from './sendings'

const post = vi.spyOn(apiClient, 'post')

const Request = record({ id: required(integer), title_id: integer, tips: orNull(text) })
const saveStore = save('store/save', Request, NoContent, ['stores'])

const Row = record({
  id: required(integer),
  jobs: codes,
  born: day,
  at: seconds,
  count: withDefault(integer, 0),
})
const rows = question('store/list', NoContent, record({ list: list(Row) }))

test.each([[[]], [''], [1], [null]])('an answer without fields may hold %j', async data => {
  post.mockResolvedValueOnce({ data })
  expect(await saveStore({ id: 1 })).toEqual({})
  expect(post).toHaveBeenLastCalledWith('store/save', { id: 1, tips: null }, expect.anything())
})

test('a misspelt or missing key does not compile', () => {
  const misspelt = { id: 1, titleId: 2 }
  // @ts-expect-error
  void (() => saveStore(misspelt))
  // @ts-expect-error
  void (() => saveStore({ title_id: 2 }))
})

test('what is no text or no possible time reads as absent', async () => {
  post.mockResolvedValueOnce({ data: { list: [{ id: 1, jobs: 0, born: 0, at: 1e15 }] } })
  expect(await rows()).toStrictEqual({ list: [{ id: 1, count: 0 }] })
})

test.each([
  [{ id: '2' }, 'store/list > list > 1 > id 应为整数, 实为 string'],
  [{}, 'store/list > list > 1 > id 应为必有的值'],
])('a wrong answer says where it is wrong: %j', async (row, place) => {
  post.mockResolvedValueOnce({ data: { list: [{ id: 1 }, row] } })
  expect(await rows().catch(String)).toContain(place)
})

test.each([
  { error: new ApiException(0, '记录不存在或已被删除'), isUnsure: false, isStale: true },
  { error: new ApiException(401, '请重新登录'), isUnsure: false, isStale: false },
  {
    error: new TransportError('connectTimeout', 'never sent', true),
    isUnsure: false,
    isStale: false,
  },
  { error: new TransportError('receiveTimeout', 'late'), isUnsure: true, isStale: true },
  { error: new TransportError('other', 'lost on the way'), isUnsure: true, isStale: true },
])('after $error.message a save may have been carried out: $isUnsure', async given => {
  const stores = new Freshness(['stores'])
  post.mockRejectedValueOnce(given.error)
  const error = await saveStore({ id: 1 }).catch(error => error)
  const { isUnsure, isStale } = given
  expect([error instanceof UnsureError, stores.isStale]).toEqual([isUnsure, isStale])
})

test.each([
  [404, '', TransportError],
  [500, '', UnsureError],
  [204, '', UnsureError],
  [200, '{"error":"gateway"}', UnsureError],
  [200, '{"code":0}', ApiException],
])('after status %i and "%s" a save fails with %o', async (status, text, kind) => {
  apiClient.setup({
    baseAddress: () => '',
    signingKey: '',
    token: () => undefined,
    device: async () => ({ requesttype: 'android', version: '1' }),
    logging: false,
  })
  setTransport(async () => ({ status, statusText: '', text }))
  await expect(saveStore({ id: 1 })).rejects.toBeInstanceOf(kind)
})

test('a save that was never sent is none that may have been carried out', async () => {
  apiClient.setup({
    baseAddress: () => '',
    signingKey: '',
    token: () => undefined,
    device: () => Promise.reject(new Error('unreadable')),
    logging: false,
  })
  await expect(saveStore({ id: 1 })).rejects.toMatchObject({ isUndone: true })
})

test('the same is sent again only after a question, whichever screen sends it', async () => {
  const ask = vi.fn(async () => false)
  sendings.askWith(ask)
  const pay = save('finance/pay', Request, NoContent, [], { foundIn: '门店流水' })
  const favor = setting('auntie/favorite', Request, ['aunties'])
  const send = (operation: typeof pay, id: number) =>
    operation({ id }).then(
      () => 'sent',
      ({ name }) => name,
    )

  post.mockRejectedValueOnce(new TransportError('receiveTimeout', 'late')).mockResolvedValue({})
  expect(await send(saveStore, 7)).toBe('UnsureError')
  expect(await send(saveStore, 8)).toBe('sent')
  expect(await send(saveStore, 7)).toBe('NotRepeatedError')
  ask.mockResolvedValueOnce(true)
  expect(await send(saveStore, 7)).toBe('sent')

  // What was answered is asked about only where each press makes a new one, and for an hour.
  expect(await send(saveStore, 7)).toBe('sent')
  expect(await send(pay, 7)).toBe('sent')
  expect(await send(pay, 7)).toBe('NotRepeatedError')
  vi.useFakeTimers({ now: Date.now() + 3_700_000 })
  expect(await send(pay, 7)).toBe('sent')
  vi.useRealTimers()

  // By then it may have been another state again.
  post.mockRejectedValueOnce(new TransportError('receiveTimeout', 'late'))
  expect(await send(favor, 7)).toBe('UnsureError')
  expect(await send(favor, 7)).toBe('sent')
  post.mockReset()
})

test.each([
  ['insured', ['A1', 'A2']],
  ['sent to a visit', [{ unicode: 'U1' }, { unicode: 'U2' }]],
])('people who are %s are the same in whatever order they were picked', (path, [first, second]) => {
  const sending = (...people: unknown[]) => ({ path, content: { people } })
  sendings.keep(sending(first, second))
  expect(sendings.find(sending(second, first))).toBeDefined()
  expect(sendings.find(sending(first))).toBeUndefined()
})

test('what a lost save names is asked for twice: the service may only be slow', async () => {
  vi.useFakeTimers()
  const stores = new Freshness(['stores'])
  post.mockRejectedValueOnce(new TransportError('receiveTimeout', 'late'))
  await saveStore({ id: 1 }).catch(() => {})
  stores.renew()
  vi.runAllTimers()
  vi.useRealTimers()
  expect(stores.isStale).toBe(true)
})
