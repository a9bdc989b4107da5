import { orderCustomerApi } from '#/api/order-customer-api'
import type { Paging } from '#/common/loading/paged-list'
import type { Address } from '#/models/customers/customer-address'

export async function loadAddresses(customerId: string, paging: Paging) {
  const { total, list = [] } = await orderCustomerApi.addresses({ customerId, ...paging })
  return { total, list: list.map((item): Address => ({ ...item, customerId })) }
}

/** What order forms start with: the address that the service lists first, if there is one. */
export async function loadDefaultAddress(customerId: string): Promise<Address | undefined> {
  return (await loadAddresses(customerId, { page: 1, limit: 1 })).list[0]
}

/** By which the number of an address is known once it has been revealed. */
export const addressPhoneId = (addressId?: number) => `address ${addressId}`
