import { JobType } from '#/models/values/job-type'
import type { SaleOrderDetails } from '#/routes/orders/sale-orders/sale-order-details'
import { confirm } from '#/widgets/overlays/dialogs'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'
import { showSaleOrderPeriod } from './sale-order-period-page'

/** Opens a new rule for an order that has so many already. */
export async function addPeriod(order: SaleOrderDetails, periodCount: number) {
  const ask = order.jobType === JobType.times ? ownJob : jobOfPackage
  const job = await ask(order, periodCount)
  if (job) await showSaleOrderPeriod({ order, job })
}

const goOn = (reason: string) => confirm(`${reason}\n是否继续创建新自动预约?`)

async function ownJob({ job }: SaleOrderDetails, periodCount: number) {
  if (periodCount && !(await goOn(`此订单已经存在【${periodCount}】个自动预约`))) return undefined
  return job
}

async function jobOfPackage({ jobs }: SaleOrderDetails, periodCount: number) {
  if (!jobs.length) return undefined
  const tooMany = `此订单自动预约个数将超过套餐项目数【${jobs.length}】`
  if (periodCount > jobs.length && !(await goOn(tooMany))) return undefined
  const open = jobs.filter(line => line.usedQuantity < line.quantity).map(({ job }) => job)
  return open.length === 1 ? open[0] : showBottomChoices(open)
}
