import { useState } from 'react'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import type { Address } from '#/models/customers/customer-address'
import { Tag } from '#/routes/orders/components/tag'
import { contactText } from '#/routes/orders/customers/contact'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { AddressList } from './address-list'

/** Lets the user choose one of a customer's addresses, or add one first. */
export function showAddressPicker(customerId: string) {
  return pushPage<Address>(close => <CustomerAddressPicker customerId={customerId} close={close} />)
}

interface AddressPickerProps {
  customerId: string
  close: Close<Address>
}

function CustomerAddressPicker({ customerId, close }: AddressPickerProps) {
  const [addresses] = useState(() => new AddressList(customerId))
  return (
    <Screen
      header={<AppBar centerTitle title="选择服务地址" />}
      footer={<BottomButton onPressed={() => addresses.add()}>新建地址</BottomButton>}
    >
      <PagedListView list={addresses} gap={8}>
        {address => (
          <Card className="flex flex-col gap-1" onPressed={() => close(address)}>
            <span className="flex w-full items-start gap-2">
              <span className="min-w-0 flex-1 font-medium text-base">{contactText(address)}</span>
              {address.isDefault && <Tag tone="accent">默认</Tag>}
            </span>
            <span className="text-hint">{address.address}</span>
          </Card>
        )}
      </PagedListView>
    </Screen>
  )
}
