import { useState } from 'react'
import { PagedList } from '#/common/loading/paged-list'
import { querySaleOrders, type SaleOrder } from '#/domains/orders/sale-order'
import { SaleOrderItemWidget } from '#/domains/orders/sale-order-item'
import { queryWorkOrders, type WorkOrder } from '#/domains/orders/work-order'
import { WorkOrderItemWidget } from '#/domains/orders/work-order-item'
import { PagedListView } from '#/widgets/lists/paged-list-view'

export function CustomerSaleOrders({ customerUnicode }: { customerUnicode: string }) {
  const [orders] = useState(
    () =>
      new PagedList<SaleOrder>({
        load: ({ page, limit }) => querySaleOrders({ customerUnicode, page, limit }),
        keyOf: ({ id }) => id,
        on: ['orders'],
      }),
  )
  return (
    <PagedListView list={orders} gap={8}>
      {order => <SaleOrderItemWidget order={order} />}
    </PagedListView>
  )
}

export function CustomerWorkOrders({ customerUnicode }: { customerUnicode: string }) {
  const [orders] = useState(
    () =>
      new PagedList<WorkOrder>({
        load: ({ page, limit }) => queryWorkOrders({ customerUnicode, page, limit }),
        keyOf: ({ serviceNo }) => serviceNo,
        on: ['orders'],
      }),
  )
  return (
    <PagedListView list={orders} gap={8}>
      {order => <WorkOrderItemWidget order={order} />}
    </PagedListView>
  )
}
