import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/posters': Route
  }
}

export const routes = {
  '/posters': () => import('./posters-route').then(m => m.PostersRoute),
} satisfies Partial<RouteTable>
