import { orderApi } from '#/api/order-api'
import { toStringAsGood } from '#/base/numbers'
import { basicsUtils } from '#/common/reference/basics-utils'
import { storeUtils } from '#/common/reference/store-utils'
import { pagesWithLists, withLists } from '#/common/reference/with-lists'
import type {
  QueryWorkOrderItem,
  WorkOrderDetailsResponseContent,
} from '#/models/api/order/work-order-content'
import type { Store } from '#/models/company/store'
import { withCode } from '#/models/values/codes'
import type { JobUnit } from '#/models/values/reference-values'
import { WorkOrderStatus } from '#/models/values/statuses'
import { refuse } from '#/routes/orders/refuse'

/** One appointment under a sale order, as lists show it. */
export interface WorkOrder extends QueryWorkOrderItem {
  readonly jobUnit?: JobUnit
  readonly store?: Store
}

export interface WorkOrderDetails extends WorkOrderDetailsResponseContent {
  readonly serviceNo: string
  readonly jobUnit?: JobUnit
}

/** Looks up the units and stores of work orders. */
export const workOrdersPage = pagesWithLists(
  { stores: storeUtils.stores, units: basicsUtils.jobUnits },
  (order: QueryWorkOrderItem, { stores, units }): WorkOrder => ({
    ...order,
    jobUnit: withCode(units, order.unitId),
    store: stores?.find(({ id }) => id === order.storeId),
  }),
)

export async function loadWorkOrderDetails(
  serviceNo: string,
  show: (draft: WorkOrderDetails) => void,
) {
  const details = await orderApi.workOrderDetails({ serviceNo })
  return withLists(
    { units: basicsUtils.jobUnits },
    ({ units }) => ({ serviceNo, ...details, jobUnit: withCode(units, details.unitId) }),
    show,
  )
}

/** "2小时", "1.5次". */
export function quantityText({ quantity, jobUnit }: Pick<WorkOrder, 'quantity' | 'jobUnit'>) {
  return `${toStringAsGood(quantity, 1) ?? '--'}${jobUnit?.name ?? ''}`
}

export const hoursText = (hours?: number) => (hours ? `${toStringAsGood(hours, 1)}小时` : undefined)

/** Neither done nor cancelled: it can still be changed. */
export const isOpen = ({ status }: Pick<WorkOrder, 'status'>) =>
  status !== WorkOrderStatus.done && status !== WorkOrderStatus.canceled

/** Says so where a colleague has ended or cancelled it since it was shown. */
export const checkStillOpen = (order: Pick<WorkOrder, 'status'>) =>
  isOpen(order) || refuse('工单已完成或已取消')
