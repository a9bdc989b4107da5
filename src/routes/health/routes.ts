import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/health': Route
  }
}

export const routes = {
  '/health': () => import('./health-route').then(m => m.HealthRoute),
} satisfies Partial<RouteTable>
