import type { RouteTable } from '#/common/navigation/route-types'
import type { Identity } from '#/models/api/union/timeline-content'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/union': Route
    /** What the company's alliances say about one auntie. */
    '/union/auntie': Route<Identity>
  }
}

export const routes = {
  '/union': () => import('./union-route').then(m => m.UnionRoute),
  '/union/auntie': () => import('./timelines-route').then(m => m.AuntieTimelinesRoute),
} satisfies Partial<RouteTable>
