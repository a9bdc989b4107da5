import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/boss/statistics': Route
  }
}

export const routes = {
  '/boss/statistics': () => import('./statistics-route').then(m => m.StatisticsRoute),
} satisfies Partial<RouteTable>
