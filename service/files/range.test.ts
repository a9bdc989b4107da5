/*
 * Checks inRange on a file of ten bytes: each row holds a range, then the status, body and
 * content-range it must give, the last starting just past the end.
 */
import { expect, test } from 'vitest'
import { inRange } from './range'

test.each([
  ['bytes=0-1', 206, '01', 'bytes 0-1/10'],
  ['bytes=7-', 206, '789', 'bytes 7-9/10'],
  ['bytes=8-99', 206, '89', 'bytes 8-9/10'],
  ['bytes=-3', 206, '789', 'bytes 7-9/10'],
  ['bytes=10-', 416, undefined, 'bytes */10'],
])('%s of a file', (range, ...expected) => {
  const { status, body, headers } = inRange({ type: 'video/mp4', body: '0123456789' }, range)
  expect([status, body?.toString(), headers?.['content-range']]).toEqual(expected)
})
