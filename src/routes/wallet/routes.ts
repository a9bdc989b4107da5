import type { RouteTable } from '#/common/navigation/route-types'
import { rights } from '#/common/session/rights'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/wallet': Route
  }
}

export const routes = {
  '/wallet': {
    right: rights.manageWallet,
    load: () => import('./wallet-route').then(m => m.WalletRoute),
  },
} satisfies Partial<RouteTable>
