import { auntieApi } from '#/api/auntie-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { push } from '#/common/navigation/navigator'
import { AuntieListItem } from '#/domains/aunties/auntie-list-item'
import { CustomerListItem } from '#/domains/customers/customer-list-item'
import { queryCustomers } from '#/domains/customers/query-customers'
import type { Customer } from '#/models/customers/customer'
import { TabbedScreen } from '#/widgets/frame/tabbed-screen'
import { ListRow } from '#/widgets/lists/list-row'
import { PagedListView } from '#/widgets/lists/paged-list-view'

const anyUrgency = 1

/** The aunties and the customers that cannot wait. */
export function RecommendRoute() {
  return (
    <TabbedScreen titles={['阿姨', '客户']} title={() => '紧急推荐'}>
      <AuntiesView />
      <CustomersView />
    </TabbedScreen>
  )
}

function AuntiesView() {
  const aunties = usePagedList({
    load: ({ page, limit }) => auntieApi.query({ page, limit, urgentStatus: anyUrgency }),
    keyOf: ({ unicode }) => unicode,
    on: ['aunties'],
  })
  return (
    <PagedListView list={aunties}>
      {auntie => (
        <ListRow>
          <AuntieListItem
            auntie={auntie}
            onPressed={() => push('/aunties/resume', { unicode: auntie.unicode })}
          />
        </ListRow>
      )}
    </PagedListView>
  )
}

function CustomersView() {
  const customers = usePagedList<Customer>({
    load: ({ page, limit }, show) =>
      queryCustomers({ page, limit, urgentStatus: anyUrgency }, show),
    keyOf: ({ unicode }) => unicode,
    on: ['customers'],
  })
  return (
    <PagedListView list={customers}>
      {customer => (
        <ListRow>
          <CustomerListItem
            customer={customer}
            onPressed={() => push('/customers/deails', { unicode: customer.unicode })}
          />
        </ListRow>
      )}
    </PagedListView>
  )
}
