import type { DateRange } from '#/base/date-range'
import type { RouteTable } from '#/common/navigation/route-types'
import type { WorkOrderStatus } from '#/models/statuses'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/orders': Route<
      | { index: number; workOrders?: { status?: WorkOrderStatus; dateRange?: DateRange } }
      | undefined
    >
    '/orders/new': Route
    /** A sale order. */
    '/orders/details': Route<{ id: string }>
  }
}

export const routes: RouteTable = {}
