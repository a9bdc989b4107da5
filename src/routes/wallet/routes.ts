import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/wallet': Route
  }
}

export const routes = {
  '/wallet': () => import('./wallet-route').then(m => m.WalletRoute),
} satisfies Partial<RouteTable>
