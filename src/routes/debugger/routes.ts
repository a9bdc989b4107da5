import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/debugger': Route
  }
}

export const routes = {
  '/debugger': () => import('./debugger-route').then(m => m.DebuggerRoute),
} satisfies Partial<RouteTable>
