import { toStringAsGood } from '#/base/numbers'
import { basicsUtils } from '#/common/reference/basics-utils'
import { storeUtils } from '#/common/reference/store-utils'
import { pagesWithLists } from '#/common/reference/with-lists'
import type { QuerySaleOrderItem } from '#/models/api/order/sale-order-content'
import type { Store } from '#/models/company/store'
import type { CustomerReference } from '#/models/customers/customer-reference'
import { withCode } from '#/models/values/codes'
import type { JobUnit } from '#/models/values/reference-values'
import { SaleOrderStatus } from '#/models/values/statuses'

/** What a customer has bought, as lists show it. */
export interface SaleOrder extends QuerySaleOrderItem {
  readonly unit?: JobUnit
  readonly reference?: CustomerReference
  readonly store?: Store
}

/** Looks up the units, sources and stores of sale orders. */
export const saleOrdersPage = pagesWithLists(
  {
    stores: storeUtils.stores,
    units: basicsUtils.jobUnits,
    references: basicsUtils.customerReferences,
  },
  (order: QuerySaleOrderItem, { stores, units, references }): SaleOrder => ({
    ...order,
    unit: withCode(units, order.unitId),
    reference: withCode(references, order.referenceCode),
    store: stores?.find(({ id }) => id === order.storeId),
  }),
)

/** Done or cancelled: nothing more is booked for it. */
export const isOver = ({ status }: Pick<SaleOrder, 'status'>) =>
  status === SaleOrderStatus.done || status === SaleOrderStatus.canceled

type Quantities = Pick<SaleOrder, 'totalTimes' | 'usedTimes'>

/** What can still be booked. */
export const leftTimes = ({ totalTimes = 0, usedTimes = 0 }: Quantities) =>
  Math.max(totalTimes - usedTimes, 0)

/** "7.5/10": what is left of all. */
export function timesText(quantities: Quantities) {
  const { totalTimes } = quantities
  if (totalTimes === undefined) return undefined
  return `${toStringAsGood(leftTimes(quantities), 1)}/${toStringAsGood(totalTimes, 1)}`
}
