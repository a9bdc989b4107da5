import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/recommend': Route
    '/customers': Route
    '/customers/new': Route
    '/customers/births': Route
    '/customers/complaints': Route
    '/customers/deails': Route<{ unicode: string }>
    '/customers/edit': Route
  }
}

export const routes: RouteTable = {}
