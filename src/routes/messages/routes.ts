import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    /** With an `id` that notice is opened. */
    '/messages': Route<{ id: number } | undefined>
  }
}

export const routes = {
  '/messages': () => import('./messages-route').then(m => m.MessagesRoute),
} satisfies Partial<RouteTable>
