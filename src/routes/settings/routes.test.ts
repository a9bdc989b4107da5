import { expect, test } from 'vitest'
import type { RouteName } from '#/common/navigation/route-types'
import { mayOpen } from '#/common/session/route-rights'
import { routes } from './routes'

test("all but the user's own settings open for administrators alone", () => {
  const forEverybody = (Object.keys(routes) as RouteName[]).filter(mayOpen)
  expect(forEverybody).toEqual(['/settings', '/aboutus', '/settings/profile', '/settings/password'])
})
