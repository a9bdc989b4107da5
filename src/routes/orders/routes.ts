import type { DateRange } from '#/base/date-range'
import type { RouteTable } from '#/common/navigation/route-types'
import type { JobUnit } from '#/models/reference-values'
import type { WorkOrderStatus } from '#/models/statuses'

/** The filter that the list of appointments starts with. */
export interface WorkOrdersArguments {
  status?: WorkOrderStatus
  dateRange?: DateRange
}

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/orders': Route<{ index: number; workOrders?: WorkOrdersArguments } | undefined>
    '/orders/new': Route
    /** A sale order. */
    '/orders/details': Route<{ id: string }>
    /** A customer with balance, orders and addresses. */
    '/orders/customer': Route<{ id: string }>
    /** Those of one sale order. */
    '/orders/appointments': Route<{
      saleOrderId: string
      saleOrderNo?: string
      jobName?: string
      jobUnit?: JobUnit
      leftTimes: number
      totalTimes?: number
    }>
    '/orders/appointments/new': Route<{ saleOrderId: string }, true>
    /** The catalogue of what the company sells. */
    '/orders/jobs': Route
    '/orders/jobs/new': Route
  }
}

export const routes: RouteTable = {
  '/orders': () => import('./orders-route').then(m => m.OrdersRoute),
  '/orders/details': () =>
    import('./sale-orders/sale-order-details-page').then(m => m.SaleOrderDetailsPage),
}
