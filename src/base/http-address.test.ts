import { expect, test } from 'vitest'
import { httpAddress } from './http-address'

test.each([
  ['https://x.cn/a?b=1#/c', 'https://x.cn/a?b=1#/c'],
  [' HTTP://x.cn\n', 'HTTP://x.cn'],
  ['www.x.cn/a', undefined],
  ['//x.cn', undefined],
  ['http:a', undefined],
  ['https://', undefined],
  ['data:text/html,https://x.cn', undefined],
  ['javascript:alert(1)//\nhttps://x.cn', undefined],
])('%j is opened as %s', (text, address) => {
  expect(httpAddress(text)).toBe(address)
})
