import { useState } from 'react'
import { usePagedList } from '#/common/loading/use-paged-list'
import type { StatusCounts } from '#/domains/orders/components/order-status-bar'
import { querySaleOrders } from '#/domains/orders/sale-order'
import { queryWorkOrders } from '#/domains/orders/work-order'
import type { QuerySaleOrderRequestContent } from '#/models/api/order/sale-order-content'
import type { QueryWorkOrderRequestContent } from '#/models/api/order/work-order-content'

interface Answer<Order, Status> {
  total?: number
  list: Order[]
  statustotal?: StatusCounts<Status>
}

/** Orders page by page, and from the first answer on how many there are of each status. */
function useOrders<Order, Status, Query>(
  ask: (request: Query) => Promise<Answer<Order, Status>>,
  keyOf: (order: Order) => string,
  first: Query,
) {
  const [counts, setCounts] = useState<StatusCounts<Status>>()
  const orders = usePagedList({
    async load({ page, limit, query }) {
      const answer = await ask({ ...query, page, limit })
      setCounts(answer.statustotal ?? [])
      return answer
    },
    keyOf,
    query: first,
    on: ['orders'],
  })
  return { orders, counts }
}

export const useSaleOrders = (first: QuerySaleOrderRequestContent) =>
  useOrders(querySaleOrders, ({ id }) => id, first)

export const useWorkOrders = (first: QueryWorkOrderRequestContent) =>
  useOrders(queryWorkOrders, ({ serviceNo }) => serviceNo, first)
