import { orderApi } from '#/api/order-api'
import { equals } from '#/base/equals'
import { showToast } from '#/common/navigation/toast'
import { staffUtils } from '#/common/reference/staff-utils'
import { type Crew, crewOf, withFees, workerEntriesOf } from '#/models/orders/crew'
import { askBeforeChange, isNear } from '#/routes/orders/near-time'
import { refuse } from '#/routes/orders/refuse'
import { checkStillOpen } from '#/routes/orders/work-orders/work-order'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showWorkersFee } from './workers-fee'
import { showWorkersPicker } from './workers-picker'

interface Dispatchable {
  readonly serviceNo: string
}

/** Asks who goes and for how much, and sends them. */
export async function assignWorkers({ serviceNo }: Dispatchable, { isAgain = false } = {}) {
  const visit = await askForVisit(serviceNo)
  if (!visit || !checkStillOpen(visit)) return
  const { serviceTime, crew } = visit
  if (!serviceTime) return showToast('请选择服务时间')
  const question = `服务时间距离现在不到两小时\n确认是否${isAgain ? '重新' : ''}派单?`
  if (isNear(serviceTime) && !(await askBeforeChange(question))) return

  /** A colleague may have sent others, or moved the visit, while these were picked. */
  async function save(picked: Crew) {
    const present = await askForVisit(serviceNo)
    if (!present || !checkStillOpen(present)) return false
    // Not by all that the staff list says of them, such as when they last signed in.
    const sent = [present.serviceTime, workerEntriesOf(present.crew)]
    if (!equals(sent, [serviceTime, workerEntriesOf(crew)])) {
      return refuse('工单已变更，请返回后重新派单')
    }
    const workers = workerEntriesOf(picked)
    return isSaved(orderApi.assignWorkOrder({ serviceNo, workers }), '派单成功')
  }
  await showWorkersPicker({ visit: { ...visit, serviceTime }, crew, save })
}

/** Changes the commissions of those who have been sent. */
export async function setWorkFee({ serviceNo }: Dispatchable) {
  const visit = await askForVisit(serviceNo)
  const save = (_: Crew, changed: Crew['workerFees']) => saveFees(serviceNo, changed)
  if (visit) await showWorkersFee({ visit, crew: visit.crew, save })
}

/** A colleague may have sent others, or changed other commissions, while these were typed. */
async function saveFees(serviceNo: string, changed: Crew['workerFees']) {
  const visit = await askForVisit(serviceNo)
  if (!visit) return false
  const { crew } = visit
  const isSent = (code: string) => crew.workers.some(({ unicode }) => unicode === code)
  if (!Object.keys(changed).every(isSent)) return refuse('服务人员已变更，请返回后重新设置提成')
  const workers = workerEntriesOf(withFees(crew, changed))
  return isSaved(orderApi.updateWorkOrder({ serviceNo, workers }), '提成设置成功')
}

const isSaved = async (call: Promise<object>, doneText: string) =>
  !!(await runWithOverlay('正在保存', call, { doneText }))

async function loadVisit(serviceNo: string) {
  const { workers, ...visit } = await orderApi.workOrderDetails({ serviceNo })
  return { ...visit, crew: crewOf(workers, await staffUtils.all()) }
}

/** As it is now: a colleague may have moved it or sent others since the card was drawn. */
const askForVisit = (serviceNo: string) => runWithOverlay('加载中...', loadVisit(serviceNo))
