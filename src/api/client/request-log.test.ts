import { expect, test, vi } from 'vitest'
import { logRequest } from './request-log'

test.each([
  '{"token": "secret"}',
  '{"newpassword" : "a\\"secret"}',
  '{"list":[{"joinpwd":"secret"}]}',
  '{"mastersign":"secret"}',
])('the log hides what is secret in %s', json => {
  const debug = vi.spyOn(console, 'debug').mockImplementation(() => {})
  logRequest('path', json, { status: 200, statusText: '', text: json })
  expect(String(debug.mock.lastCall)).toContain('***')
  expect(String(debug.mock.lastCall)).not.toContain('secret')
})
