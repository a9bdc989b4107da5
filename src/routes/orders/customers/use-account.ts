import { orderCustomerApi } from '#/api/order-customer-api'
import { useOnOpen } from '#/base/use-on-open'
import { useLoad } from '#/common/loading/use-load'
import type { OrderCustomerDetails } from '#/models/api/customer/for-order-content'

/** What a customer has prepaid and bought, as it is after each booking. */
export function useAccount(unicode: string, first?: OrderCustomerDetails) {
  const loaded = useLoad({
    load: orderCustomerApi.details4Order,
    query: unicode,
    first,
    on: ['balances', 'orders'],
  })
  // What the other screen hands over may be old already.
  useOnOpen(() => {
    if (first) void loaded.reload()
  })
  return loaded
}
