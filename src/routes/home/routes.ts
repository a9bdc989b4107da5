import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/home': Route
    '/all': Route<{ index: number } | undefined>
  }
}

export const routes = {
  '/home': () => import('./home-route').then(m => m.HomeRoute),
  '/all': () => import('./all-route').then(m => m.AllRoute),
} satisfies Partial<RouteTable>
