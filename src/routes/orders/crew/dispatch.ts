import { orderApi } from '#/api/order-api'
import { showToast } from '#/common/navigation/toast'
import { staffUtils } from '#/common/reference/staff-utils'
import { type Crew, crewOf, type Visit, workerEntriesOf } from '#/models/orders/crew'
import { askBeforeChange, isNear } from '#/routes/orders/near-time'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showWorkersFee } from './workers-fee'
import { showWorkersPicker } from './workers-picker'

/** A work order, as its card or its details know it. */
interface Dispatchable extends Partial<Visit> {
  readonly serviceNo: string
}

/** Asks who goes and for how much, and sends them. */
export async function assignWorkers(order: Dispatchable, { isAgain = false } = {}) {
  const { serviceNo, serviceTime } = order
  if (!serviceTime) return showToast('请选择服务时间')
  const question = `服务时间距离现在不到两小时\n确认是否${isAgain ? '重新' : ''}派单?`
  if (isNear(serviceTime) && !(await askBeforeChange(question))) return

  const crew = await askForCrew(serviceNo)
  const save = saving(
    crew => orderApi.assignWorkOrder({ serviceNo, workers: workerEntriesOf(crew) }),
    '派单成功',
  )
  if (crew) await showWorkersPicker({ visit: { ...order, serviceTime }, crew, save })
}

/** Changes the commissions of those who have been sent. */
export async function setWorkFee(order: Dispatchable) {
  const { serviceNo } = order
  const crew = await askForCrew(serviceNo)
  const save = saving(async ({ workerFees }) => {
    // A colleague may have sent others while these were typed.
    const sent = await loadCrew(serviceNo)
    const withFees = { ...sent, workerFees: { ...sent.workerFees, ...workerFees } }
    return orderApi.updateWorkOrder({ serviceNo, workers: workerEntriesOf(withFees) })
  }, '提成设置成功')
  if (crew) await showWorkersFee({ visit: order, crew, save })
}

function saving(send: (crew: Crew) => Promise<object>, doneText: string) {
  return async (crew: Crew) => !!(await runWithOverlay('正在保存', send(crew), { doneText }))
}

async function loadCrew(serviceNo: string) {
  const { workers } = await orderApi.workOrderDetails({ serviceNo })
  return crewOf(workers, await staffUtils.all())
}

/** Who is sent now: a colleague may have sent others since the card was drawn. */
const askForCrew = (serviceNo: string) => runWithOverlay('加载中...', loadCrew(serviceNo))
