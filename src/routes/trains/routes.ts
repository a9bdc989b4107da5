import type { RouteTable } from '#/common/navigation/route-types'
import { rights } from '#/common/session/rights'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/trains': Route
  }
}

export const routes = {
  '/trains': {
    right: rights.seeAllFeatures,
    load: () => import('./trains-route').then(m => m.TrainsRoute),
  },
} satisfies Partial<RouteTable>
