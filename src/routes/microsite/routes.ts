import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/microsite': Route
  }
}

export const routes: RouteTable = {}
