import type { PagedList, QueryOf } from '#/common/loading/paged-list'
import type { WorkOrder } from '#/domains/orders/work-order'
import { WorkOrderItemWidget } from '#/domains/orders/work-order-item'
import type { QueryWorkOrderRequestContent } from '#/models/api/order/work-order-content'
import { showCustomer } from '#/routes/orders/show-customer'
import { PagedListView } from '#/widgets/lists/paged-list-view'

interface WorkOrderListProps {
  orders: PagedList<WorkOrder, QueryOf<QueryWorkOrderRequestContent>>
  onRefresh?: () => void
}

export function WorkOrderList({ orders, onRefresh }: WorkOrderListProps) {
  return (
    <PagedListView list={orders} gap={8} onRefresh={onRefresh}>
      {order => <WorkOrderItemWidget order={order} onShowCustomer={() => showCustomer(order)} />}
    </PagedListView>
  )
}
