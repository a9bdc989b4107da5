import { flag, integer, list, named, record, required, text } from '#/base/records/record'
import { contactPlaceMembers } from '#/models/api/order/order-members'

const customerId = named('customerid', required(text))
const addressId = named('addressid', integer)

/** Asks for a page of one customer's addresses, or of the movements of their balance. */
export const CustomerPageRequestContent = record({
  customerId,
  page: required(integer),
  limit: required(integer),
})

export const AddressListResponseContent = record({
  total: integer,
  list: list(record({ addressId, ...contactPlaceMembers, isDefault: named('default', flag) })),
})

/** Without `addressId` a new one. Without `contactMobile` the stored number stays. */
export const SaveAddressRequestContent = record({ customerId, addressId, ...contactPlaceMembers })

export const SaveAddressResponseContent = record({ addressId })

export const SetDefaultAddressRequestContent = record({ customerId, addressId })
