import { beforeEach, expect, test } from 'vitest'
import { answer } from './api'
import { reset } from './memory'
import { signature } from './signature'

const key = '0123456789abcdef'

function call(path: string, data: object, token?: string) {
  const envelope = { requesttype: 'android', time: 1600000000, vmstr: '1', data }
  const sign = signature(envelope, key, token)
  return answer({ path, body: JSON.stringify(envelope), sign, token, origin: '' }, key)
}

beforeEach(reset)

test('an envelope is signed over its canonical text', () => {
  const envelope = {
    requesttype: 'android',
    version: '1.3.7+1',
    time: 1600000000,
    vmstr: '1234567890',
    data: { page: 1, limit: 10 },
  }
  expect(signature(envelope, key, ' T1 ')).toBe('AF7C68F71028BF872AC6000B6B577A6C')
  expect(signature(envelope, key)).toBe('3C0F6E931E1C28B8974FB3815053E028')
})

test.each([
  ['no token', undefined, 401],
  ['an unknown token', 'token-U9999', 401],
  ['a token that a sign-in gave', 'token-U1001', 1],
])('%s', (_, token, code) => {
  expect(call('user/info', {}, token).code).toBe(code)
})

test('a changed body is refused', () => {
  const sign = signature({ data: { storeid: 101 } }, key, 'token-U1001')
  const body = JSON.stringify({ data: { storeid: 102 } })
  const changed = { path: 'user/storeswitch', body, sign, token: 'token-U1001', origin: '' }
  expect(answer(changed, key)).toMatchObject({ code: 403, msg: '签名错误' })
})

test('what one agency saves shows in its own lists only, until a reset', () => {
  const found = (token: string) =>
    call('auntie/auntielist', { keyword: '新来的' }, token).data as { total: number }
  call('auntie/savecardinfo', { username: '新来的' }, 'token-U1003')
  expect(found('token-U1001').total).toBe(1)
  expect(found('token-U1004').total).toBe(0)
  reset()
  expect(found('token-U1001').total).toBe(0)
})
