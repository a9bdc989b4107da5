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
  Details4OrderRequestContent,
  Details4OrderResponseContent,
  type OrderCustomerDetails,
  Query4OrderRequestContent,
  Query4OrderResponseContent,
} from '#/models/api/customer/for-order-content'
import { NoContent, question, save, setting } from './client/endpoint'

const details = question(
  'customer/detailforservice',
  Details4OrderRequestContent,
  Details4OrderResponseContent,
)

/** The customers as those who buy: what they have prepaid, and what they have ordered. */
export const orderCustomerApi = {
  query4Order: question(
    'customer/listforservice',
    Query4OrderRequestContent,
    Query4OrderResponseContent,
  ),
  details4Order: async (id: string): Promise<OrderCustomerDetails> => ({
    ...(await details({ id })),
    unicode: id,
  }),

  /** The default one comes first. */
  addresses: question(
    'customer/addresslist',
    CustomerPageRequestContent,
    AddressListResponseContent,
  ),
  saveAddress: save('customer/addresssave', SaveAddressRequestContent, SaveAddressResponseContent, [
    'addresses',
  ]),
  setDefaultAddress: setting('customer/addressdefault', SetDefaultAddressRequestContent, [
    'addresses',
  ]),

  balanceRecords: question(
    'customer/financelist',
    CustomerPageRequestContent,
    BalanceRecordsResponseContent,
  ),
  /** Tops the balance up, or deducts from it. */
  pay: save('customer/pay', PayRequestContent, NoContent, ['balances', 'finances']),
}
