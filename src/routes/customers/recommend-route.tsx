import { useState } from 'react'
import { auntieApi } from '#/api/auntie-api'
import { PagedList } from '#/common/loading/paged-list'
import { push } from '#/common/navigation/navigator'
import { AuntieListItem } from '#/domains/aunties/auntie-list-item'
import { CustomerListItem } from '#/domains/customers/customer-list-item'
import { queryCustomers } from '#/domains/customers/query-customers'
import type { Auntie } from '#/models/aunties/auntie'
import type { Customer } from '#/models/customers/customer'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { PagedListView } from '#/widgets/lists/paged-list-view'

const anyUrgency = 1

/** The aunties and the customers that cannot wait. */
export function RecommendRoute() {
  const [index, setIndex] = useState(0)
  return (
    <Screen header={<AppBar plain centerTitle title="紧急推荐" />}>
      <TabBar titles={['阿姨', '客户']} index={index} onSelect={setIndex} />
      <TabPages index={index}>
        <AuntiesView />
        <CustomersView />
      </TabPages>
    </Screen>
  )
}

function AuntiesView() {
  const [aunties] = useState(
    () =>
      new PagedList<Auntie>({
        load: ({ page, limit }) => auntieApi.query({ page, limit, urgentstatus: anyUrgency }),
        keyOf: ({ unicode }) => unicode,
        on: ['aunties'],
      }),
  )
  return (
    <PagedListView list={aunties}>
      {auntie => (
        <div className="border-line border-b bg-card p-2">
          <AuntieListItem
            auntie={auntie}
            onPressed={() => push('/aunties/resume', { unicode: auntie.unicode })}
          />
        </div>
      )}
    </PagedListView>
  )
}

function CustomersView() {
  const [customers] = useState(
    () =>
      new PagedList<Customer>({
        load: ({ page, limit }) => queryCustomers({ page, limit, urgentStatus: anyUrgency }),
        keyOf: ({ unicode }) => unicode,
        on: ['customers', 'customerMarks'],
      }),
  )
  return (
    <PagedListView list={customers}>
      {customer => (
        <div className="border-line border-b bg-card p-2">
          <CustomerListItem
            customer={customer}
            onPressed={() => push('/customers/deails', { unicode: customer.unicode })}
          />
        </div>
      )}
    </PagedListView>
  )
}
