import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/certificates': Route
  }
}

export const routes = {
  '/certificates': () => import('./certificate-route').then(m => m.CertificateRoute),
} satisfies Partial<RouteTable>
