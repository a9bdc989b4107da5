import openSqlite from '@sqlite.org/sqlite-wasm'
import { beforeEach, expect, test } from 'vitest'
import { PictureIndex } from './picture-index'

const sqlite = await openSqlite()
let index: PictureIndex

beforeEach(() => {
  index = new PictureIndex(new sqlite.oo1.DB())
})

/** Pictures of 10 bytes each. */
const pictures = (names: string, validUntil?: number) =>
  [...names].map(address => ({ address, blob: new Blob(['x'.repeat(10)]), validUntil }))

test('the pictures that nobody has looked at for the longest time go first', () => {
  index.use(pictures('abcd', 1000), 1)
  index.use(pictures('e', 1000), 2)
  index.use(pictures('b'), 3)
  index.use(pictures('a', 1000), 4)
  expect(index.shrink(50)).toEqual([])
  expect(index.shrink(35).sort()).toEqual(['c', 'd'])
  expect(index.size).toBe(30)
  expect(index.shrink(10).sort()).toEqual(['b', 'e'])
})

test('an outdated picture is named when it is used, until it has been downloaded again', () => {
  index.use(pictures('ab', 10), 1)
  expect(index.use(pictures('b'), 5)).toEqual([])
  expect(index.use(pictures('b'), 20)).toEqual(['b'])
  // Valid for no time at all, but fresh.
  expect(index.use(pictures('b', 20), 21)).toEqual([])
})
