import { expect, test } from 'vitest'
import { rights } from '#/common/session/rights'
import { routes } from './routes'

test("all but the user's own settings open for administrators alone", () => {
  const unguarded = Object.entries(routes)
    .filter(([, line]) => typeof line === 'function' || line.right !== rights.manageCompany)
    .map(([name]) => name)
  expect(unguarded).toEqual(['/settings', '/aboutus', '/settings/profile', '/settings/password'])
})
