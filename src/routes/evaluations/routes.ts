import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/evaluations': Route
    /** The comments and remarks on one auntie. `avatar` is the address that shows her photo. */
    '/evaluations/auntie': Route<{ name?: string; unicode: string; avatar?: string }>
    /** Writes why she is on the blacklist, which puts her there. */
    '/evaluations/ban': Route<{ unicode: string; title?: string }, true>
  }
}

export const routes: RouteTable = {}
