import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/articles': Route
  }
}

export const routes = {
  '/articles': () => import('./articles-route').then(m => m.ArticlesRoute),
} satisfies Partial<RouteTable>
