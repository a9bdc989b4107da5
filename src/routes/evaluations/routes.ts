import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/evaluations': Route
    /** `avatar` is the address that shows her photo. */
    '/evaluations/auntie': Route<{ unicode: string; name?: string; avatar?: string }>
    /** Puts her on the blacklist. */
    '/evaluations/ban': Route<{ unicode: string; title?: string }, true>
    /** `avatar` is the address that shows her photo. */
    '/evaluations/banlogs': Route<{ unicode: string; name?: string; avatar?: string }>
  }
}

export const routes = {
  '/evaluations': () => import('./evaluation-manage-route').then(m => m.EvaluationManageRoute),
  '/evaluations/auntie': () =>
    import('./auntie-evaluations-route').then(m => m.AuntieEvaluationsRoute),
  '/evaluations/ban': () => import('./ban-auntie-route').then(m => m.BanAuntieRoute),
  '/evaluations/banlogs': () => import('./auntie-ban-logs-route').then(m => m.AuntieBanLogsRoute),
} satisfies Partial<RouteTable>
