import { orderApi } from '#/api/order-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import { staffUtils } from '#/common/reference/staff-utils'
import type { SaleOrderPeriodDetailsItem } from '#/models/api/order/period-content'
import { type Crew, crewOf } from '#/models/orders/crew'
import type { Job } from '#/models/orders/job'
import { withCode } from '#/models/values/codes'

/** A rule by which the service books an order's appointments by itself. */
export interface SaleOrderPeriod extends SaleOrderPeriodDetailsItem {
  readonly job: Job
  readonly crew: Crew
}

export async function loadSaleOrderPeriods(orderId: string): Promise<SaleOrderPeriod[]> {
  const { list } = await orderApi.saleOrderPeriodDetails({ orderId })
  if (!list.length) return []
  const units = await basicsUtils.jobUnits()
  const staffs = await staffUtils.all()
  return list.map(period => {
    const unit = withCode(units, period.unitId)
    return {
      ...period,
      job: { code: period.jobCode, name: period.jobName, unit },
      crew: crewOf(period.workers, staffs),
    }
  })
}
