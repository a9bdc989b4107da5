import { isWhiteSpaceOrNull } from '#/base/texts'
import type { Address } from '#/models/customers/customer-address'
import { locationOf, placeOf } from '#/models/places/location-info'
import { loadDefaultAddress } from '#/routes/orders/addresses/load-addresses'
import { contactText, mobileToSend } from '#/routes/orders/customers/contact'
import type { SaleOrderDetails } from '#/routes/orders/sale-orders/sale-order-details'

/** The order's own address, for which the id 0 stands, if it is complete. */
export async function firstPlaceOf(order: SaleOrderDetails): Promise<Address | undefined> {
  const { customerUnicode: customerId = '', address, contactName, contactMobile } = order
  if (address && contactName && contactMobile) return { ...order, customerId, addressId: 0 }
  return customerId ? loadDefaultAddress(customerId) : undefined
}

export const placeRequest = (place?: Address) =>
  place && {
    ...placeOf(locationOf(place)),
    addressId: place.addressId,
    contactName: place.contactName,
    contactMobile: mobileToSend(place.contactMobile),
  }

export function checkPlace(place?: Address) {
  if (!place?.contactName) return '请输入联系人姓名'
  if (place.addressId === undefined && !mobileToSend(place.contactMobile)) return '请输入手机号'
  return isWhiteSpaceOrNull(place.address) && '请选择服务地址'
}

export function placeView(place: Address) {
  const isComplete = place.address && place.contactName && place.contactMobile
  return (
    isComplete && (
      <span>
        {place.address}
        <span className="block text-hint text-sm">{contactText(place)}</span>
      </span>
    )
  )
}
