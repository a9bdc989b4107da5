import type { RouteTable } from '#/common/navigation/route-types'
import { rights } from '#/common/session/rights'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/certificates': Route
  }
}

export const routes = {
  '/certificates': {
    right: rights.seeAllFeatures,
    load: () => import('./certificate-route').then(m => m.CertificateRoute),
  },
} satisfies Partial<RouteTable>
