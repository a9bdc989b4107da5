import { orderApi } from '#/api/order-api'
import { moment } from '#/base/dates/relative-dates'
import { inChina } from '#/base/records/china-time'
import { WorkOrderStatus } from '#/models/values/statuses'
import { ActionBar, BorderButton, CustomButton } from '#/routes/orders/components/order-buttons'
import { serviceTimeLimits } from '#/routes/orders/components/service-time'
import { assignWorkers, setWorkFee } from '#/routes/orders/crew/dispatch'
import { askBeforeChange, isNear } from '#/routes/orders/near-time'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showDateTimePicker } from '#/widgets/pickers/datetime/date-picker'
import { inviteToEvaluate, viewEvaluation } from './evaluation'
import { checkStillOpen, type WorkOrderDetails } from './work-order'

/** The bar below the details of an appointment that has not been cancelled. */
export function WorkOrderActions({ order }: { order: WorkOrderDetails }) {
  const { status, evaluateTime } = order
  if (status === WorkOrderStatus.done) {
    const open = evaluateTime ? viewEvaluation : inviteToEvaluate
    return (
      <ActionBar>
        <BorderButton isRound onPressed={() => open(order)}>
          {evaluateTime ? '查看评价' : '邀请评价'}
        </BorderButton>
      </ActionBar>
    )
  }
  return (
    <ActionBar>
      {status === WorkOrderStatus.undone && (
        <BorderButton isRound onPressed={() => setWorkFee(order)}>
          修改提成
        </BorderButton>
      )}
      <BorderButton isRound onPressed={() => modifyServiceTime(order)}>
        修改时间
      </BorderButton>
      <BorderButton isRound onPressed={() => closeWorkOrder(order)}>
        取消服务
      </BorderButton>
      {status === WorkOrderStatus.unassigned && (
        <CustomButton isRound onPressed={() => assignWorkers(order)}>
          派单
        </CustomButton>
      )}
    </ActionBar>
  )
}

/** As it is now: a colleague may have moved it since it was shown. */
const presentVisit = (serviceNo: string) =>
  runWithOverlay('加载中...', orderApi.workOrderDetails({ serviceNo }))

async function modifyServiceTime({ serviceNo }: WorkOrderDetails) {
  // Who changes only the hour must not undo another day.
  const visit = await presentVisit(serviceNo)
  if (!visit || !checkStillOpen(visit)) return
  const present = visit.serviceTime
  const mayMove = (doubt: string) => askBeforeChange(`${doubt}\n确认是否修改服务时间?`)
  if (isNear(present) && !(await mayMove('原服务时间距离现在不到两小时'))) return

  const picked = await showDateTimePicker({
    ...serviceTimeLimits(),
    title: '选择服务时间',
    isRequired: true,
    datetime: present,
  })
  if (picked?.action !== 'confirm') return
  const serviceTime = picked.data
  if (isNear(serviceTime) && !(await mayMove('新服务时间距离现在不到两小时'))) return
  const isPast = serviceTime < inChina(new Date())
  if (isPast && !(await mayMove(`新服务时间为 ${moment(serviceTime)}`))) return

  const call = orderApi.updateWorkOrder({ serviceNo, serviceTime })
  await runWithOverlay('正在保存', call, { doneText: '修改时间成功' })
}

async function closeWorkOrder({ serviceNo }: WorkOrderDetails) {
  const visit = await presentVisit(serviceNo)
  if (!visit || !checkStillOpen(visit)) return
  const doubt = isNear(visit.serviceTime) ? '服务时间距离现在不到两小时' : '取消后不可恢复'
  if (!(await askBeforeChange(`${doubt}\n确认是否取消工单?`))) return
  await runWithOverlay('正在取消', orderApi.closeWorkOrder({ serviceNo }), {
    doneText: '工单已取消',
  })
}
