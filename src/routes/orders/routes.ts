import type { DateRange } from '#/base/dates/date-range'
import type { RouteTable } from '#/common/navigation/route-types'
import type { OrderCustomer } from '#/models/api/customer/for-order-content'
import type { Address } from '#/models/customers/customer-address'
import type { Job } from '#/models/orders/job'
import type { WorkOrderStatus } from '#/models/values/statuses'
import type { SaleOrder } from './sale-orders/sale-order'

/** The filter that the list of appointments starts with. */
export interface WorkOrdersArguments {
  status?: WorkOrderStatus
  dateRange?: DateRange
}

/** Whom an order is for. Without an address the form looks up the default one. */
export interface NewOrderArguments {
  customer: OrderCustomer
  address?: Address
}

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/orders': Route<{ index: number; workOrders?: WorkOrdersArguments } | undefined>
    '/orders/new': Route<NewOrderArguments | undefined>
    /** A sale order. */
    '/orders/details': Route<{ id: string }>
    /** A customer with balance, orders and addresses. */
    '/orders/customer': Route<{ id: string }>
    /** Those of one sale order. */
    '/orders/appointments': Route<{ order: SaleOrder }>
    '/orders/appointments/new': Route<{ saleOrderId: string }>
    '/orders/appointments/details': Route<{ serviceNo: string }>
    /** The catalogue of what the company sells. */
    '/orders/jobs': Route
    '/orders/jobs/new': Route<undefined, Job>
    '/orders/jobs/edit': Route<{ code: string }, Job>
  }
}

const jobEditor = () =>
  import('./jobs/create-service-project-page').then(m => m.CreateServiceProjectPage)

export const routes = {
  '/orders': () => import('./orders-route').then(m => m.OrdersRoute),
  '/orders/new': () =>
    import('./new-order/create-sale-order-page').then(m => m.CreateSaleOrderPage),
  '/orders/customer': () =>
    import('./customers/customer-details-page').then(m => m.CustomerDetailsPage),
  '/orders/details': () =>
    import('./sale-orders/sale-order-details-page').then(m => m.SaleOrderDetailsPage),
  '/orders/appointments': () =>
    import('./work-orders/sale-order-work-order-list-page').then(m => m.SaleOrderWorkOrderListPage),
  '/orders/appointments/details': () =>
    import('./work-orders/work-order-details-page').then(m => m.WorkOrderDetailsPage),
  '/orders/appointments/new': () =>
    import('./work-orders/create-work-order-page').then(m => m.CreateWorkOrderPage),
  '/orders/jobs': () => import('./jobs/service-project-page').then(m => m.ServiceProjectPage),
  '/orders/jobs/new': jobEditor,
  '/orders/jobs/edit': jobEditor,
} satisfies Partial<RouteTable>
