import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/finances/pay': Route
    '/finances/store': Route
  }
}

export const routes: RouteTable = {}
