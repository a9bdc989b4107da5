import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/trains': Route
  }
}

export const routes = {
  '/trains': () => import('./trains-route').then(m => m.TrainsRoute),
} satisfies Partial<RouteTable>
