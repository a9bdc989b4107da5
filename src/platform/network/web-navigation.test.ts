import { expect, test } from 'vitest'
import { isWebAddress } from './web-navigation'

test.each([
  ['https://x.cn/pay?to=weixin://', true],
  ['HTTP://x.cn', true],
  ['about:blank', true],
  ['weixin://wap/pay?prepayid=1', false],
  ['alipays://platformapi/startapp?url=https://x.cn', false],
  ['tel:10086', false],
])('a web page shows %s itself: %s', (address, shows) => {
  expect(isWebAddress(address)).toBe(shows)
})
