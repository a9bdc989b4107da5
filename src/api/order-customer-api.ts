import {
  type CustomerDetails,
  Details4OrderRequestContent,
  Details4OrderResponseContent,
  Query4OrderRequestContent,
  Query4OrderResponseContent,
} from '#/models/api/customer/for-order-content'
import { endpoint } from './endpoint'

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
}
