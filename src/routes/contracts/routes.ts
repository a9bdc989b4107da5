import type { RouteTable } from '#/common/navigation/route-types'
import type { Customer } from '#/models/customers/customer'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/contracts': Route
    '/contracts/new': Route<{ customer: Customer }>
    '/contracts/edit': Route<{ unicode: string }>
    '/contracts/details': Route<{ unicode: string }>
  }
}

export const routes = {
  '/contracts': () => import('./contracts-route').then(m => m.ContractsRoute),
  '/contracts/new': () => import('./editor/contract-editor').then(m => m.NewContractRoute),
  '/contracts/edit': () => import('./editor/contract-editor').then(m => m.EditContractRoute),
  '/contracts/details': () =>
    import('./details/contract-details-route').then(m => m.ContractDetailsRoute),
} satisfies Partial<RouteTable>
