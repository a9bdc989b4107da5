import { showCustomer } from '#/routes/orders/show-customer'
import type { useWorkOrders } from '#/routes/orders/use-orders'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { WorkOrderItemWidget } from './work-order-item'

interface WorkOrderListProps {
  orders: ReturnType<typeof useWorkOrders>['orders']
  onRefresh?: () => void
}

export function WorkOrderList({ orders, onRefresh }: WorkOrderListProps) {
  return (
    <PagedListView list={orders} gap={8} onRefresh={onRefresh}>
      {order => <WorkOrderItemWidget order={order} onShowCustomer={() => showCustomer(order)} />}
    </PagedListView>
  )
}
