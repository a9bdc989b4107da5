import { SaleOrderItemWidget } from '#/routes/orders/sale-orders/sale-order-item'
import { useSaleOrders, useWorkOrders } from '#/routes/orders/use-orders'
import { WorkOrderItemWidget } from '#/routes/orders/work-orders/work-order-item'
import { PagedListView } from '#/widgets/lists/paged-list-view'

export function CustomerSaleOrders({ customerUnicode }: { customerUnicode: string }) {
  const { orders } = useSaleOrders({ customerUnicode })
  return (
    <PagedListView list={orders} gap={8}>
      {order => <SaleOrderItemWidget order={order} />}
    </PagedListView>
  )
}

export function CustomerWorkOrders({ customerUnicode }: { customerUnicode: string }) {
  const { orders } = useWorkOrders({ customerUnicode })
  return (
    <PagedListView list={orders} gap={8}>
      {order => <WorkOrderItemWidget order={order} />}
    </PagedListView>
  )
}
