import { useState } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { PagedList } from '#/common/loading/paged-list'
import type { StatusCounts } from '#/domains/orders/components/order-status-bar'
import { queryWorkOrders, type WorkOrder } from '#/domains/orders/work-order'
import { WorkOrderItemWidget } from '#/domains/orders/work-order-item'
import type { QueryWorkOrderRequestContent as Query } from '#/models/api/order/work-order-content'
import type { WorkOrderStatus } from '#/models/values/statuses'
import { showCustomer } from '#/routes/orders/show-customer'
import { PagedListView } from '#/widgets/lists/paged-list-view'

/** Work orders page by page, and from the first answer on how many there are of each status. */
export function useWorkOrders(first: Query) {
  const [counts, setCounts] = useState<StatusCounts<WorkOrderStatus>>()
  const [orders] = useState(
    () =>
      new PagedList<WorkOrder, Query>({
        async load({ page, limit, query }) {
          const answer = await queryWorkOrders({ ...query, page, limit })
          setCounts(answer.statustotal ?? [])
          return answer
        },
        keyOf: ({ serviceNo }) => serviceNo,
        query: first,
        on: ['orders'],
      }),
  )
  return { orders, counts, query: useNotifier(orders, ({ query }) => query) }
}

interface WorkOrderListProps {
  orders: PagedList<WorkOrder, Query>
  onRefresh?: () => void
}

export function WorkOrderList({ orders, onRefresh }: WorkOrderListProps) {
  return (
    <PagedListView list={orders} gap={8} onRefresh={onRefresh}>
      {order => <WorkOrderItemWidget order={order} onShowCustomer={() => showCustomer(order)} />}
    </PagedListView>
  )
}
