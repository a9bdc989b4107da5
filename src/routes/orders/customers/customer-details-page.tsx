import { useState } from 'react'
import { useOnOpen } from '#/base/use-on-open'
import { preload } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { AppBar } from '#/widgets/frame/app-bar'
import { FoldingHeader } from '#/widgets/frame/folding-header'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { AddressBook } from './address-book'
import { CustomerDetailsHeader } from './customer-details-header'
import { CustomerInformation } from './customer-information'
import { CustomerSaleOrders, CustomerWorkOrders } from './customer-orders'
import { useAccount } from './use-account'

const tabs = ['基本信息', '订单记录', '服务记录', '地址簿'] as const

/** A customer's account: what is prepaid, what was bought and served, and where. */
export function CustomerDetailsPage({ args: { id } }: RouteProps<'/orders/customer'>) {
  const loaded = useAccount(id)
  const [index, setIndex] = useState(0)
  useOnOpen(() => preload('/orders/new'))

  return (
    <Screen header={<AppBar centerTitle title="客户详情" />}>
      <LoadView loaded={loaded}>
        {customer => (
          <FoldingHeader
            header={
              <CustomerDetailsHeader
                customer={customer}
                onConsumeTimesTap={() => setIndex(tabs.indexOf('订单记录'))}
                onServedTimesTap={() => setIndex(tabs.indexOf('服务记录'))}
              />
            }
          >
            <TabBar titles={tabs} index={index} onSelect={setIndex} />
            <TabPages index={index} onSwipe={setIndex}>
              <CustomerInformation customer={customer} />
              <CustomerSaleOrders customerUnicode={id} />
              <CustomerWorkOrders customerUnicode={id} />
              <AddressBook customer={customer} />
            </TabPages>
          </FoldingHeader>
        )}
      </LoadView>
    </Screen>
  )
}
