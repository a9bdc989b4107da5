import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/interviews': Route
    '/interviews/room': Route
  }
}

export const routes: RouteTable = {}
