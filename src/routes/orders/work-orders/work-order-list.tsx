import type { PagedList, QueryOf } from '#/common/loading/paged-list'
import type { QueryWorkOrderRequestContent } from '#/models/api/order/work-order-content'
import { showCustomer } from '#/routes/orders/show-customer'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import type { WorkOrder } from './work-order'
import { WorkOrderItemWidget } from './work-order-item'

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
