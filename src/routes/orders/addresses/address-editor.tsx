import { orderCustomerApi } from '#/api/order-customer-api'
import { hideMobile, isWhiteSpaceOrNull } from '#/base/texts'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { revealedPhones } from '#/domains/people/revealed-phones'
import { LocationTile } from '#/domains/places/location-tile'
import type { Address } from '#/models/customers/customer-address'
import { fullAddress, type LocationInfo, locationOf, placeOf } from '#/models/places/location-info'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import { addressPhoneId, loadAddresses } from './load-addresses'

interface AddressValues {
  contactName: string
  mobile: string
  location: LocationInfo
}

const valuesOf = (address: Address): Partial<AddressValues> => ({
  contactName: address.contactName,
  location: locationOf(address),
})

/** An address that was typed and cleared again is none. */
export const checkLocation = (location: LocationInfo | undefined) =>
  isWhiteSpaceOrNull(fullAddress(location)) && '请选择服务地址'

/** Lets the user change an address, or enter one that has no id yet, and gives it as it was saved. */
export function editAddress(address: Address) {
  return pushPage<Address>(close => <CreateCustomerAddress address={address} close={close} />)
}

function CreateCustomerAddress({ address, close }: { address: Address; close: Close<Address> }) {
  const isNew = address.addressId === undefined
  const form = useForm(
    valuesOf(address),
    isNew
      ? undefined
      : async () => {
          const { customerId, addressId } = address
          const { list } = await loadAddresses(customerId, { page: 1, limit: 100 })
          const stored = list.find(other => other.addressId === addressId)
          return stored && valuesOf(stored)
        },
  )

  return (
    <FormScreen
      form={form}
      title={isNew ? '新建地址' : '编辑地址'}
      buttonText="确 定"
      disabled={!form.isTouched}
      checks={{
        contactName: '请输入联系人姓名',
        mobile: mobile => isNew && !mobile && '请输入手机号',
        location: checkLocation,
      }}
      savingText="正在保存"
      save={values => saveAddress(address, values)}
      savedText="保存成功"
      onSaved={saved => close(saved)}
    >
      <FormGroup>
        <StringInputTile
          label="联系人"
          hintText="请输入联系人姓名"
          controller={form.rows.contactName}
        />
        {/* The stored number is only the hint, so that its stars are never saved. */}
        <StringInputTile
          label="客户手机"
          keyboardType="tel"
          hintText={address.contactMobile || '请输入手机号'}
          controller={form.rows.mobile}
        />
        <LocationTile
          label="服务地址"
          editable
          hintText="点击选择服务地址"
          controller={form.rows.location}
        />
      </FormGroup>
    </FormScreen>
  )
}

async function saveAddress(
  address: Address,
  { contactName, mobile, location }: Partial<AddressValues>,
): Promise<Address> {
  const entered = { ...placeOf(location), contactName }
  const { addressId = address.addressId } = await orderCustomerApi.saveAddress({
    customerId: address.customerId,
    addressId: address.addressId,
    ...entered,
    contactMobile: mobile || undefined,
  })
  if (!mobile) return { ...address, ...entered, addressId }
  // What was just typed need not be revealed.
  revealedPhones.keep(addressPhoneId(addressId), mobile)
  return { ...address, ...entered, contactMobile: hideMobile(mobile), addressId }
}
