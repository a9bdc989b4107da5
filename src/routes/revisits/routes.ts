import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/revisits/auntie': Route
    '/revisits/customer': Route
  }
}

export const routes = {
  '/revisits/auntie': () => import('./revisit-routes').then(m => m.AuntieRevisitRoute),
  '/revisits/customer': () => import('./revisit-routes').then(m => m.CustomerRevisitRoute),
} satisfies Partial<RouteTable>
