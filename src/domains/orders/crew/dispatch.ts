import { orderApi } from '#/api/order-api'
import { showToast } from '#/common/navigation/toast'
import { staffUtils } from '#/common/reference/staff-utils'
import { askBeforeChange, isNear } from '#/domains/orders/near-time'
import type { WorkerEntry } from '#/models/api/order/order-members'
import { crewOf, type Visit, workerEntriesOf } from '#/models/crew'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showWorkersFee } from './workers-fee'
import { showWorkersPicker } from './workers-picker'

/** A work order, as its card or its details know it. */
interface Dispatchable extends Partial<Visit> {
  readonly serviceNo: string
  readonly workers: readonly WorkerEntry[]
}

/** Asks who goes and for how much, and sends them. */
export async function assignWorkers(order: Dispatchable, { isAgain = false } = {}) {
  const { serviceNo, serviceTime } = order
  if (!serviceTime) return showToast('请选择服务时间')
  const question = `服务时间距离现在不到两小时\n确认是否${isAgain ? '重新' : ''}派单?`
  if (isNear(serviceTime) && !(await askBeforeChange(question))) return

  const present = await loadCrew(order)
  const crew =
    present && (await showWorkersPicker({ visit: { ...order, serviceTime }, crew: present }))
  if (!crew) return
  const call = orderApi.assignWorkOrder({ serviceNo, workers: workerEntriesOf(crew) })
  if (await runWithOverlay('正在保存', call)) showToast('派单成功')
}

/** Changes the commissions of those who have been sent. */
export async function setWorkFee(order: Dispatchable) {
  const present = await loadCrew(order)
  const crew = present && (await showWorkersFee({ visit: order, crew: present }))
  if (!crew) return
  const call = orderApi.updateWorkOrder({
    serviceNo: order.serviceNo,
    workers: workerEntriesOf(crew),
  })
  if (await runWithOverlay('正在保存', call)) showToast('提成设置成功')
}

async function loadCrew({ workers }: Dispatchable) {
  const staffs = await runWithOverlay('加载中...', staffUtils.all())
  return staffs && crewOf(workers, staffs)
}
