/*
 * Pins how an order is rebuilt: parts without a key or "=" are dropped, and a repeated key keeps
 * its first place but takes its last value.
 */
import { expect, test } from 'vitest'
import { AlipayData } from './alipay-data'

test.each([
  ['a=1&b=2', 'a=1&b=2'],
  ['a=1&&b&=x', 'a=1'],
  ['sign=abc==', 'sign=abc=='],
  ['a=&b=%20', 'a&b=%20'],
  ['a=1&b=2&a=3', 'a=3&b=2'],
])('the order %s is written back as %s', (order, written) => {
  expect(String(AlipayData.fromString(order))).toBe(written)
})
