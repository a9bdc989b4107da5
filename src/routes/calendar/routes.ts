import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/calendar': Route
  }
}

export const routes = {
  '/calendar': () => import('./calendar-route').then(m => m.CalendarRoute),
} satisfies Partial<RouteTable>
