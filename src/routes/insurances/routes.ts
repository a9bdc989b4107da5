import type { RouteTable } from '#/common/navigation/route-types'
import { rights } from '#/common/session/rights'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/insurances': Route<{ index: number } | undefined>
  }
}

export const routes = {
  '/insurances': {
    right: rights.seeAllFeatures,
    load: () => import('./insurances-route').then(m => m.InsurancesRoute),
  },
} satisfies Partial<RouteTable>
