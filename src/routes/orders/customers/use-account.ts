import { orderCustomerApi } from '#/api/order-customer-api'
import { useLoad } from '#/common/loading/use-load'
import type { OrderCustomerDetails } from '#/models/api/customer/for-order-content'

/** What a customer has prepaid and bought, as it is after each booking. `first` is what is here already. */
export const useAccount = (unicode: string, first?: OrderCustomerDetails) =>
  useLoad({
    load: orderCustomerApi.details4Order,
    query: unicode,
    first,
    on: ['balances', 'orders'],
  })
