import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/sms': Route
  }
}

export const routes: RouteTable = {}
