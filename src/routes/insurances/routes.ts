import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/insurances': Route<{ index: number } | undefined>
  }
}

export const routes = {
  '/insurances': () => import('./insurances-route').then(m => m.InsurancesRoute),
} satisfies Partial<RouteTable>
