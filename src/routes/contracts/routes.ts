import type { RouteTable } from '#/common/navigation/route-types'
import type { Customer } from '#/models/customer'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/contracts': Route
    '/contracts/new': Route<{ customer: Customer }, true>
    '/contracts/edit': Route
    '/contracts/details': Route<{ unicode: string }>
  }
}

export const routes: RouteTable = {}
