import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/evaluations': Route
  }
}

export const routes: RouteTable = {}
