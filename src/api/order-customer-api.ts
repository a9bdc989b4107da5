import {
  AddressListResponseContent,
  CustomerPageRequestContent,
  SaveAddressRequestContent,
  SaveAddressResponseContent,
  SetDefaultAddressRequestContent,
} from '#/models/api/customer/address-content'
import {
  BalanceRecordsResponseContent,
  PayRequestContent,
} from '#/models/api/customer/balance-content'
import {
  type CustomerDetails,
  Details4OrderRequestContent,
  Details4OrderResponseContent,
  Query4OrderRequestContent,
  Query4OrderResponseContent,
} from '#/models/api/customer/for-order-content'
import { endpoint, NoContent } from './client/endpoint'

const details = endpoint(
  'customer/detailforservice',
  Details4OrderRequestContent,
  Details4OrderResponseContent,
)

/** The customers as those who buy: what they have prepaid, and what they have ordered. */
export const orderCustomerApi = {
  query4Order: endpoint(
    'customer/listforservice',
    Query4OrderRequestContent,
    Query4OrderResponseContent,
  ),
  details4Order: async (id: string): Promise<CustomerDetails> => ({
    ...(await details({ id })),
    unicode: id,
  }),

  /** The default one comes first. */
  addresses: endpoint(
    'customer/addresslist',
    CustomerPageRequestContent,
    AddressListResponseContent,
  ),
  saveAddress: endpoint(
    'customer/addresssave',
    SaveAddressRequestContent,
    SaveAddressResponseContent,
    { changes: ['addresses'] },
  ),
  setDefaultAddress: endpoint(
    'customer/addressdefault',
    SetDefaultAddressRequestContent,
    NoContent,
    { changes: ['addresses'] },
  ),

  balanceRecords: endpoint(
    'customer/financelist',
    CustomerPageRequestContent,
    BalanceRecordsResponseContent,
  ),
  /** Tops the balance up, or deducts from it. */
  pay: endpoint('customer/pay', PayRequestContent, NoContent, {
    changes: ['balances', 'finances'],
  }),
}
