import { beforeEach, expect, test } from 'vitest'
import { answer } from './api'
import { reset } from './base/memory'
import { site } from './pages/site'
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
  ['a token that a sign-in gave', 'token-U1001.7', 1],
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

test.each([
  ['company/configinfo', {}],
  ['company/configsave', { ordermodel: 0 }],
  ['company/wxsharesave', { show_auntie_job: 0 }],
  ['company/storeadd', { storename: '新店' }],
  ['company/storeupdateinfo', { id: 102, storename: '新店' }],
  ['company/admininfo', { unicode: 'U1001' }],
  ['company/adminadd', { truename: '新人', mobile: '13900000009', password: 'a', storeid: 102 }],
  ['company/adminupdateinfo', { unicode: 'U1003', truename: '林', mobile: '1', storeid: 102 }],
  ['user/loginlog', { unicode: 'U1001' }],
])('%s is for administrators alone', (path, data) => {
  expect(call(path, data, 'token-U1002').msg).toBe('仅管理员可以操作')
  expect(call(path, data, 'token-U1001').code).toBe(1)
})

test("an administrator does not reach another agency's staff", () => {
  const member = { unicode: 'U1003', truename: '林', mobile: '1', storeid: 201, password: 'mine' }
  for (const path of ['company/admininfo', 'company/adminupdateinfo', 'user/loginlog']) {
    expect(call(path, member, 'token-U1004').msg).toBe('员工不存在')
  }
})

test('the public pages give the number for customers, never the one to sign in with', () => {
  call('user/updateinfo', { mobile: '15400000099' }, 'token-U1001')
  const form = { name: '', mobile: '', stars: '', content: '' }
  const pages = [site.home?.(['C1001', 'U1001'], form), site.article?.(['W1001', 'U1001'], form)]
  for (const page of pages) expect(page).toMatchObject({ contact: { mobile: '15400000099' } })
})
