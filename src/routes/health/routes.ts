import type { RouteTable } from '#/common/navigation/route-types'
import { rights } from '#/common/session/rights'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/health': Route
  }
}

export const routes = {
  '/health': {
    right: rights.seeAllFeatures,
    load: () => import('./health-route').then(m => m.HealthRoute),
  },
} satisfies Partial<RouteTable>
