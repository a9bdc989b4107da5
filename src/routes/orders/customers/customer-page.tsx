import { orderCustomerApi } from '#/api/order-customer-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { usePagedList } from '#/common/loading/use-paged-list'
import { push } from '#/common/navigation/navigator'
import { callCustomer } from '#/domains/people/call-masked-phone'
import type { OrderCustomer } from '#/models/api/customer/for-order-content'
import { BorderButton, ButtonRow, CustomButton } from '#/routes/orders/components/order-buttons'
import { SortButton, type SortType } from '#/routes/orders/components/sort-button'
import { useListTab } from '#/routes/orders/use-list-tab'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { Card } from '#/widgets/frame/card'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { CustomerSummary } from './customer-summary'

interface Query {
  sortType: SortType
  keyword?: string
}

const sortKeys = { register: 'createtime', consume: 'lastbuytime' }

/** Who buys from the company, with the two things done for them all day: calling and ordering. */
export function CustomerPage() {
  const customers = usePagedList<OrderCustomer, Query>({
    load: ({ page, limit, query: { sortType, keyword } }) =>
      orderCustomerApi.query4Order({
        page,
        limit,
        sortType: sortKeys[sortType],
        keyword: keyword || undefined,
      }),
    keyOf: ({ unicode }) => unicode,
    query: { sortType: 'register' },
    on: ['balances', 'customers', 'orders'],
  })
  // Each row has a button that orders: nobody may tap it for whoever stood there before.
  const { query, refresh, search } = useListTab(customers, { searchesOnTyping: true })

  return (
    <>
      <SearchBar hintText="搜索客户姓名/手机号/地址" {...search} />
      <div className="flex shrink-0 justify-end border-line border-b bg-card px-2">
        <SortButton sortType={query.sortType} onChanged={sortType => refresh({ sortType })} />
      </div>
      <PagedListView list={customers} gap={8} onRefresh={refresh}>
        {customer => <CustomerContentItem customer={customer} />}
      </PagedListView>
    </>
  )
}

function CustomerContentItem({ customer }: { customer: OrderCustomer }) {
  const { unicode: id, balance = 0, remark } = customer
  return (
    <Card isFlush className="relative divide-y divide-line px-3">
      <button
        type="button"
        className="flex w-full flex-col gap-2 py-3 text-left before:absolute before:inset-0 active:before:bg-hint/10"
        onClick={() => push('/orders/customer', { id })}
      >
        <CustomerSummary customer={customer} />
        <span className="text-xs">余额：{balance.toFixed(2)}元</span>
      </button>
      {!isWhiteSpaceOrNull(remark) && <p className="py-2.5 text-danger">{remark}</p>}
      <div className="py-2.5">
        <ButtonRow>
          <BorderButton onPressed={() => callCustomer(customer)}>拨打电话</BorderButton>
          <CustomButton onPressed={() => push('/orders/new', { customer })}>代客下单</CustomButton>
        </ButtonRow>
      </div>
    </Card>
  )
}
