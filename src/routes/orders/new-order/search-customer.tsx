import { useRef, useState } from 'react'
import { orderCustomerApi } from '#/api/order-customer-api'
import { ValueController } from '#/base/state/value-controller'
import { useOnOpen } from '#/base/use-on-open'
import { usePagedList } from '#/common/loading/use-paged-list'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import type { OrderCustomer } from '#/models/api/customer/for-order-content'
import { CustomerSummary } from '#/routes/orders/customers/customer-summary'
import { IconButton } from '#/widgets/controls/icon-button'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import MagnifyingGlass from '~icons/ph/magnifying-glass'

/** Lets the user find a customer by phone number. */
export function showCustomerSearch() {
  return pushPage<OrderCustomer>(close => <SearchCustomer close={close} />)
}

function SearchCustomer({ close }: { close: Close<OrderCustomer> }) {
  const customers = usePagedList<OrderCustomer, { mobile?: string } | undefined>({
    // There is no query until the user searches or pulls.
    load: async ({ page, limit, query }) =>
      query ? orderCustomerApi.query4Order({ page, limit, ...query }) : {},
    keyOf: ({ unicode }) => unicode,
  })
  const [mobile] = useState(() => new ValueController('', { isRequired: true }))
  const field = useRef<HTMLInputElement & HTMLTextAreaElement>(null)
  useOnOpen(() => field.current?.focus({ preventScroll: true }))

  return (
    <Screen header={<AppBar centerTitle title="代客下单" />}>
      <StringInputTile
        label="联系电话"
        hintText="请输入联系电话"
        keyboardType="numeric"
        textInputAction="search"
        controller={mobile}
        inputRef={field}
        onValueChanged={mobile => customers.search({ mobile })}
        onValueSubmitted={(mobile = '') => customers.refresh({ mobile })}
        // The number pad of an iPhone has no search key.
        suffixIcon={<SearchButton onPressed={() => customers.refresh({ mobile: mobile.value })} />}
      />
      <PagedListView
        list={customers}
        gap={8}
        onRefresh={() => customers.refresh(customers.query ?? {})}
      >
        {customer => (
          <Card onPressed={() => close(customer)}>
            <CustomerSummary customer={customer} />
          </Card>
        )}
      </PagedListView>
    </Screen>
  )
}

export function SearchButton({ onPressed }: { onPressed: () => void }) {
  return (
    <IconButton label="查找客户" onPressed={onPressed}>
      <MagnifyingGlass className="size-5.5 text-accent" />
    </IconButton>
  )
}
