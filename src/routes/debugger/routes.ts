import type { RouteTable } from '#/common/navigation/route-types'
import { rights } from '#/common/session/rights'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/debugger': Route
  }
}

export const routes = {
  '/debugger': {
    right: rights.debug,
    load: () => import('./debugger-route').then(m => m.DebuggerRoute),
  },
} satisfies Partial<RouteTable>
