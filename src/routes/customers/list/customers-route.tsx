import { useState } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { useOnOpen } from '#/base/use-on-open'
import { preload, push } from '#/common/navigation/navigator'
import { callCustomer } from '#/domains/people/call-masked-phone'
import { BottomBar } from '#/domains/shell/bottom-bar'
import { MainBar } from '#/domains/shell/main-bar'
import { SearchField } from '#/widgets/controls/fields/search-field'
import { FloatingButton } from '#/widgets/frame/floating-button'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { CustomerCard } from './customer-card'
import { CustomerFilters } from './customer-filters'
import { customerList, type StatusCounts } from './customer-list'

/** The company's customers, by how far they have come. */
export function CustomersRoute() {
  const [counts, setCounts] = useState<StatusCounts>()
  const [list] = useState(() => customerList(setCounts))
  const query = useNotifier(list, ({ query }) => query)
  useOnOpen(() => preload('/customers/deails', '/customers/new'))

  return (
    <Screen
      header={
        <MainBar
          centerTitle={false}
          title={
            <SearchField
              hintText="请输入姓名或者手机号"
              onChanged={keyword => list.search({ ...list.query, keyword })}
              onSubmitted={keyword => list.refresh({ ...list.query, keyword })}
            />
          }
        />
      }
      footer={<BottomBar tab="/customers" />}
    >
      <CustomerFilters
        query={query}
        counts={counts}
        onChanged={changed => list.refresh({ ...list.query, ...changed })}
      />
      <PagedListView list={list} gap={8}>
        {customer => (
          <CustomerCard
            customer={customer}
            onPressed={() => push('/customers/deails', { unicode: customer.unicode })}
            onCall={() => callCustomer(customer)}
          />
        )}
      </PagedListView>
      <FloatingButton onPressed={() => push('/customers/new')}>
        新录
        <br />
        客户
      </FloatingButton>
    </Screen>
  )
}
