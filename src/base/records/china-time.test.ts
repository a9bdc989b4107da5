import { afterEach, expect, test, vi } from 'vitest'
import { format } from '#/base/dates/dates'
import { inChina } from './china-time'

afterEach(() => {
  vi.unstubAllEnvs()
})

// The clocks there are changed in the hours between.
test.each([
  ['Australia/Sydney', '2026-10-04T00:00:00'],
  ['America/New_York', '2026-11-01T10:00:00'],
])('a phone in %s reads %s as it was agreed', (zone, agreed) => {
  vi.stubEnv('TZ', zone)
  expect(format(inChina(new Date(`${agreed}+08:00`)), 'yyyy-MM-ddTHH:mm:ss')).toBe(agreed)
})
