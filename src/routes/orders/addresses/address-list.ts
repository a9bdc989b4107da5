import { orderCustomerApi } from '#/api/order-customer-api'
import { PagedList } from '#/common/loading/paged-list'
import type { Address } from '#/models/customers/customer-address'
import { editAddress } from './address-editor'
import { loadAddresses } from './load-addresses'

/**
 * A customer's addresses. It takes over what is saved through it without asking again, and so
 * the rows keep their places.
 */
export class AddressList extends PagedList<Address> {
  constructor(private readonly customerId: string) {
    super({
      load: ({ page, limit }) => loadAddresses(customerId, { page, limit }),
      keyOf: ({ addressId }) => addressId,
      on: ['addresses'],
    })
  }

  async add() {
    const added = await editAddress({ customerId: this.customerId })
    const { rows, end } = this.state
    // Without the first page nobody knows whether it is the only one: the list loads it then.
    if (!added || (!rows.length && end !== 'nothing')) return
    this.appendRow({ ...added, isDefault: !rows.length })
  }

  async edit(address: Address) {
    const edited = await editAddress(address)
    if (edited) this.changeRow(address.addressId, () => edited)
  }

  async setDefault({ customerId, addressId }: Address) {
    await orderCustomerApi.setDefaultAddress({ customerId, addressId })
    for (const row of this.state.rows) {
      this.changeRow(row.addressId, () => ({ ...row, isDefault: row.addressId === addressId }))
    }
  }
}
