import { expect, test } from 'vitest'
import { fileVersion } from '#/common/session/global'
import { withAppVersion } from './web-address'

test.each([
  ['http://x.cn/a', 'http://x.cn/a?app='],
  ['http://x.cn/a?b=1', 'http://x.cn/a?b=1&app='],
  ['http://x.cn/webapp/#/home/C1', 'http://x.cn/webapp/#/home/C1?app='],
])('%s is opened in the app as %s and the version', (address, opened) => {
  expect(withAppVersion(address)).toBe(opened + fileVersion)
})
