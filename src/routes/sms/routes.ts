import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/sms': Route
  }
}

export const routes = {
  '/sms': () => import('./sms-route').then(m => m.SmsRoute),
} satisfies Partial<RouteTable>
