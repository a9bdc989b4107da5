import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/microsite': Route
    /** Its editors, which the company's settings open. */
    '/microsite/advertisements': Route
    '/microsite/advertisements2': Route
    '/microsite/about': Route
  }
}

export const routes: RouteTable = {}
