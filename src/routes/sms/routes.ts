import type { RouteTable } from '#/common/navigation/route-types'
import { rights } from '#/common/session/rights'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/sms': Route
  }
}

export const routes = {
  '/sms': {
    right: rights.seeAllFeatures,
    load: () => import('./sms-route').then(m => m.SmsRoute),
  },
} satisfies Partial<RouteTable>
