import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/finances/pay': Route
    '/finances/store': Route
  }
}

export const routes = {
  '/finances/pay': () => import('./pay-route').then(m => m.PayRoute),
  '/finances/store': () => import('./store-finance-route').then(m => m.StoreFinanceRoute),
} satisfies Partial<RouteTable>
