import { expect, test } from 'vitest'
import { smsLink } from './sms-link'

test('a link in a text message arrives whole', () => {
  const text = '请填写您的需求。http://x.cn/webapp/#/contact/C1?a=1&b=2+3'
  const body = smsLink(text).slice('sms:&body='.length)
  expect(body).not.toMatch(/[#&?+]/)
  expect(decodeURIComponent(body)).toBe(text)
})
