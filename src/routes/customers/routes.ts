import type { RouteTable } from '#/common/navigation/route-types'
import type { Auntie } from '#/models/aunties/auntie'
import type { Customer } from '#/models/customers/customer'
import type { CustomerTag } from '#/models/customers/customer-tag'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/recommend': Route
    '/customers': Route
    '/customers/new': Route
    '/customers/edit': Route<{ unicode: string }>
    '/customers/deails': Route<{ unicode: string }>
    /** Gives the tags that were saved. */
    '/customers/tags': Route<{ unicode: string }, CustomerTag[]>
    '/customers/births': Route
    '/customers/complaints': Route
    '/customers/complaints/details': Route<{ id: number }>
    '/customers/complaints/new': Route<{
      contractUnicode: string
      contractAuntieId?: number
      auntie: Auntie
      customer: Customer
    }>
  }
}

export const routes = {
  '/recommend': () => import('./recommend-route').then(m => m.RecommendRoute),
  '/customers': () => import('./list/customers-route').then(m => m.CustomersRoute),
  '/customers/new': () => import('./editor/customer-editor').then(m => m.NewCustomerRoute),
  '/customers/edit': () => import('./editor/customer-editor').then(m => m.EditCustomerRoute),
  '/customers/deails': () =>
    import('./details/customer-details-route').then(m => m.CustomerDetailsRoute),
  '/customers/tags': () => import('./customer-tags-route').then(m => m.CustomerTagsRoute),
  '/customers/births': () => import('./customer-births-route').then(m => m.CustomerBirthsRoute),
  '/customers/complaints': () =>
    import('./complaints/customer-complaints-route').then(m => m.CustomerComplaintsRoute),
  '/customers/complaints/details': () =>
    import('./complaints/complaint-details-route').then(m => m.ComplaintDetailsRoute),
  '/customers/complaints/new': () =>
    import('./complaints/new-customer-complaint-route').then(m => m.NewCustomerComplaintRoute),
} satisfies Partial<RouteTable>
