import { JobType } from '#/models/values/job-type'
import { SaleOrderStatus } from '#/models/values/statuses'
import { OrderStatusBar } from '#/routes/orders/components/order-status-bar'
import { SortDividerTabBar } from '#/routes/orders/components/sort-divider-tab-bar'
import { showCustomer } from '#/routes/orders/show-customer'
import { useListTab } from '#/routes/orders/use-list-tab'
import { useSaleOrders } from '#/routes/orders/use-orders'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { SaleOrderItemWidget } from './sale-order-item'

const types = [
  { title: '全部项目' },
  { title: '单次项目', type: JobType.times },
  { title: '套餐项目', type: JobType.suite },
]

/** What the company's customers have bought. */
export function SaleOrderListPage() {
  const { orders, counts } = useSaleOrders({})
  const { query, refresh, search } = useListTab(orders)

  return (
    <>
      <SearchBar hintText="请输入客户姓名/手机号/地址" {...search} />
      <SortDividerTabBar
        titles={types.map(({ title }) => title)}
        index={types.findIndex(({ type }) => type === query.type)}
        onChanged={index => refresh({ type: types[index]?.type })}
      />
      <OrderStatusBar
        statuses={SaleOrderStatus.values}
        counts={counts}
        status={query.status}
        onChanged={status => refresh({ status })}
      />
      <PagedListView list={orders} gap={8} onRefresh={refresh}>
        {order => <SaleOrderItemWidget order={order} onShowCustomer={() => showCustomer(order)} />}
      </PagedListView>
    </>
  )
}
