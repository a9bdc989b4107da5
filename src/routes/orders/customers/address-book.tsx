import { useState } from 'react'
import { baseinfoApi } from '#/api/baseinfo-api'
import { push } from '#/common/navigation/navigator'
import { callMaskedPhone } from '#/domains/people/call-masked-phone'
import type { OrderCustomerDetails } from '#/models/api/customer/for-order-content'
import type { Address } from '#/models/customers/customer-address'
import { AddressList } from '#/routes/orders/addresses/address-list'
import { addressPhoneId } from '#/routes/orders/addresses/load-addresses'
import { BorderButton } from '#/routes/orders/components/order-buttons'
import { IconButton } from '#/widgets/controls/icon-button'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { Card } from '#/widgets/frame/card'
import { CheckIcon } from '#/widgets/icons/check-icon'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import NotePencil from '~icons/ph/note-pencil'
import { contactText } from './contact'

/** Where a customer is served. An order can start from each address. */
export function AddressBook({ customer }: { customer: OrderCustomerDetails }) {
  const [addresses] = useState(() => new AddressList(customer.unicode))
  return (
    <>
      <PagedListView list={addresses} gap={8}>
        {address => <AddressItem customer={customer} address={address} addresses={addresses} />}
      </PagedListView>
      <BottomButton onPressed={() => addresses.add()}>新建地址</BottomButton>
    </>
  )
}

interface AddressItemProps {
  customer: OrderCustomerDetails
  address: Address
  addresses: AddressList
}

function AddressItem({ customer, address, addresses }: AddressItemProps) {
  const { customerId, addressId = 0, isDefault = false } = address

  const call = () =>
    callMaskedPhone({
      id: addressPhoneId(addressId),
      mobile: address.contactMobile,
      reveal: () => baseinfoApi.viewCustomerAddressPhone(customerId, addressId),
    })

  async function setDefault() {
    if (isDefault) return
    const call = addresses.setDefault(address)
    await runWithOverlay('正在设置为默认', call, { doneText: '已设为默认' })
  }

  return (
    <Card isFlush className="px-3">
      <div className="flex items-center gap-2">
        <h3 className="min-w-0 font-medium text-base">{contactText(address)}</h3>
        <button
          type="button"
          className="min-h-11 shrink-0 text-accent text-xs underline underline-offset-2 active:opacity-60"
          onClick={call}
        >
          拨打电话
        </button>
        <IconButton
          label="编辑地址"
          className="-mr-2.5 ml-auto"
          onPressed={() => addresses.edit(address)}
        >
          <NotePencil className="size-5 text-hint" />
        </IconButton>
      </div>
      <p className="pb-3 text-hint">{address.address}</p>
      <div className="flex items-center justify-between border-line border-t py-1">
        <button
          type="button"
          className="flex min-h-11 items-center gap-1.5 active:opacity-60"
          onClick={setDefault}
        >
          <CheckIcon isChecked={isDefault} />
          {isDefault ? '已设为默认' : '设置为默认'}
        </button>
        <BorderButton className="w-20" onPressed={() => push('/orders/new', { customer, address })}>
          下单
        </BorderButton>
      </div>
    </Card>
  )
}
