import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/contracts': Route
    '/contracts/new': Route
    '/contracts/edit': Route
    '/contracts/details': Route<{ unicode: string }>
  }
}

export const routes: RouteTable = {}
