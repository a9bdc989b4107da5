import { expect, test, vi } from 'vitest'
import { integer, list, orNull, record, required, text, withDefault } from '#/base/records/record'
import { codes, day, seconds } from '#/base/records/record-kinds'
import { apiClient } from './api-client'
import { ApiException, TransportError } from './api-exceptions'
import { Freshness } from './changes'
import { endpoint, NoContent } from './endpoint'

const post = vi.spyOn(apiClient, 'post')

const Request = record({ id: required(integer), title_id: integer, tips: orNull(text) })
const save = endpoint('store/save', Request, NoContent, { changes: ['stores'] })

const Row = record({
  id: required(integer),
  jobs: codes,
  born: day,
  at: seconds,
  count: withDefault(integer, 0),
})
const rows = endpoint('store/list', NoContent, record({ list: list(Row) }))

test.each([[[]], [''], [1], [null]])('an answer without fields may hold %j', async data => {
  post.mockResolvedValueOnce({ data })
  expect(await save({ id: 1 })).toEqual({})
  expect(post).toHaveBeenLastCalledWith('store/save', { id: 1, tips: null }, {})
})

test('a misspelt or missing key does not compile', () => {
  const misspelt = { id: 1, titleId: 2 }
  // @ts-expect-error
  void (() => save(misspelt))
  // @ts-expect-error
  void (() => save({ title_id: 2 }))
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
  { error: new ApiException(0, '系统繁忙'), isStale: false },
  { error: new TransportError('receiveTimeout', 'late'), isStale: true },
])('after $error.message what a save names is stale: $isStale', async ({ error, isStale }) => {
  const stores = new Freshness(['stores'])
  post.mockRejectedValueOnce(error)
  await expect(save({ id: 1 })).rejects.toBe(error)
  expect(stores.isStale).toBe(isStale)
})
