import { md5 } from 'js-md5'
import { expect, test } from 'vitest'
import { sign } from './signature'

test.each([
  { token: 'T1', signature: 'AF7C68F71028BF872AC6000B6B577A6C' },
  { token: undefined, signature: '3C0F6E931E1C28B8974FB3815053E028' },
  { token: '  ', signature: '3C0F6E931E1C28B8974FB3815053E028' },
])('signs an envelope with the token $token', ({ token, signature }) => {
  const body = JSON.stringify({
    requesttype: 'android',
    version: '1.3.7+1',
    time: 1600000000,
    vmstr: '1234567890',
    data: { page: 1, limit: 10 },
  })
  expect(sign(body, ' 0123456789abcdef ', token)).toBe(signature)
})

test('writes objects and lists inline, keys in order, nothing for null', () => {
  const body = '{"page":1,"ids":[3,5],"filter":{"rate":12.50,"name":"张"},"limit":true,"memo":null}'
  const canonical = 'filter=name=张&rate=12.5&ids=0=3&1=5&limit=true&memo=&page=1'
  expect(sign(body, 'k')).toBe(md5(`key=k&${canonical}&key=k&token=`).toUpperCase())
})
