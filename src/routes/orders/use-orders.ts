import { useState } from 'react'
import { orderApi } from '#/api/order-api'
import type { DateRange } from '#/base/dates/date-range'
import { useNotifier } from '#/base/state/use-notifier'
import type { Page, Paging, QueryOf } from '#/common/loading/paged-list'
import { usePagedList } from '#/common/loading/use-paged-list'
import type { QuerySaleOrderRequestContent } from '#/models/api/order/sale-order-content'
import type { QueryWorkOrderRequestContent } from '#/models/api/order/work-order-content'
import type { StatusCounts } from './components/order-status-bar'
import { type SaleOrder, saleOrdersPage } from './sale-orders/sale-order'
import { type WorkOrder, workOrdersPage } from './work-orders/work-order'

interface OrderKind<Item, Order, Status, Query> {
  ask: (request: Paging & Query) => Promise<Page<Item> & { statusCounts?: StatusCounts<Status> }>
  withNames: (page: Page<Item>, show: (draft: Page<Order>) => void) => Promise<Page<Order>>
  keyOf: (order: Order) => string
}

/** Orders page by page, and with them how many there are of each status. */
function useOrders<Item, Order, Status, Query>(
  { ask, withNames, keyOf }: OrderKind<Item, Order, Status, Query>,
  first: Query,
) {
  const [counts, setCounts] = useState<StatusCounts<Status>>()
  const orders = usePagedList<Order, Query>({
    async load({ page, limit, query }, show) {
      const answer = await ask({ ...query, page, limit })
      setCounts(answer.statusCounts ?? [])
      return withNames(answer, show)
    },
    keyOf,
    query: first,
    on: ['orders'],
  })
  // Without the rows that they came with, they may be those of another store or day.
  const areCurrent = useNotifier(orders, ({ isAnswered }) => isAnswered)
  return { orders, counts: areCurrent ? counts : undefined }
}

const saleOrders = {
  ask: orderApi.querySaleOrders,
  withNames: saleOrdersPage,
  keyOf: ({ id }: SaleOrder) => id,
}

type WorkOrderRequest = Omit<QueryWorkOrderRequestContent, 'startTime' | 'endTime'>

interface WorkOrderQuery extends QueryOf<WorkOrderRequest> {
  /** The days of the visits, asked for at each load: the next morning, today is another day. */
  days?: () => DateRange
}

const workOrders = {
  ask({ days, ...request }: Paging & WorkOrderQuery) {
    const { start, end } = days?.() ?? {}
    return orderApi.queryWorkOrders({ ...request, startTime: start, endTime: end })
  },
  withNames: workOrdersPage,
  keyOf: ({ serviceNo }: WorkOrder) => serviceNo,
}

export const useSaleOrders = (first: QueryOf<QuerySaleOrderRequestContent>) =>
  useOrders(saleOrders, first)

export const useWorkOrders = (first: WorkOrderQuery) => useOrders(workOrders, first)
