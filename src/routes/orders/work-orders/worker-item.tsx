import { orderApi } from '#/api/order-api'
import { format } from '#/base/dates/dates'
import { toStringAsGood } from '#/base/numbers'
import { push } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { callPhone } from '#/common/sharing/call-phone'
import type { WorkOrderDetailsWorker } from '#/models/api/order/work-order-content'
import { currentPosition, requestLocationPermission } from '#/platform/maps/position'
import { GroupTileContent } from '#/routes/orders/components/group-tile'
import { BorderButton } from '#/routes/orders/components/order-buttons'
import { LeaderFlag } from '#/routes/orders/crew/leader-flag'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import MapPin from '~icons/ph/map-pin-fill'

const steps = [
  {
    name: '确认收到',
    ownQuestion: '确认收到?',
    time: 'receivedTime',
    point: 'receivedPoint',
    send: orderApi.confirmWorkOrder,
  },
  {
    name: '开始服务',
    ownQuestion: '确认开始服务?',
    time: 'startTime',
    point: 'startPoint',
    send: orderApi.beginWorkOrder,
  },
  {
    name: '结束服务',
    ownQuestion: '确认结束服务?',
    time: 'endTime',
    point: 'endPoint',
    send: orderApi.doneWorkOrder,
  },
] as const

type Step = (typeof steps)[number]

interface WorkerItemProps {
  serviceNo: string
  worker: WorkOrderDetailsWorker
  /** Gets the worker with the step in it. */
  onStepTaken: (worker: WorkOrderDetailsWorker) => void
}

/** One of those who are sent to a visit, and how far they have come. */
export function WorkerItem(props: WorkerItemProps) {
  const { name, mobile, leader, commission } = props.worker
  return (
    <fieldset aria-label={name} className="min-w-0 py-1">
      <GroupTileContent
        title="服务人员"
        trailing={<RowButton onPressed={() => callPhone(mobile)}>拨打电话</RowButton>}
      >
        <b className="font-semibold">{name ?? '--'}</b> {leader && <LeaderFlag isLeader />}
      </GroupTileContent>
      <GroupTileContent title="服务提成">
        {toStringAsGood(commission, 2) ?? '--'}元
      </GroupTileContent>
      {steps.map(step => (
        <StepRow key={step.name} step={step} {...props} />
      ))}
    </fieldset>
  )
}

function StepRow({ step, serviceNo, worker, onStepTaken }: WorkerItemProps & { step: Step }) {
  const time = worker[step.time]
  const latLng = time && worker[step.point]

  async function take() {
    const isOwn = profileNotifier.user?.unicode === worker.unicode
    const question = `确认是否帮【${worker.name ?? '--'}】\n点击${step.name}?`
    if (!(await confirm(isOwn ? step.ownQuestion : question))) return
    if (!(await requestLocationPermission().catch(() => false))) {
      return showToast('无法使用定位, 请在系统设置中允许访问')
    }
    // Indoors there may be no fix: the step counts all the same.
    const call = currentPosition().then(async point => {
      const { workers } = await orderApi.workOrderDetails({ serviceNo })
      const present = workers.find(({ unicode }) => unicode === worker.unicode) ?? worker
      // The worker may have taken it meanwhile, whose time and place must stay.
      if (present[step.time]) return present
      await step.send({ serviceNo, workerUnicode: worker.unicode, ...point })
      return { ...present, [step.time]: new Date(), [step.point]: point }
    })
    const changed = await runWithOverlay('正在保存', call)
    if (changed) onStepTaken(changed)
  }

  return (
    <div className="relative py-1">
      <GroupTileContent
        title={`${step.name}时间`}
        trailing={
          time ? (
            latLng && (
              <button
                type="button"
                aria-label={`${step.name}的位置`}
                className="before:absolute before:inset-0 active:before:bg-hint/10"
                onClick={() => push('/location/view', { latLng })}
              >
                <MapPin className="size-4 text-accent" />
              </button>
            )
          ) : (
            <RowButton onPressed={take}>{`点击${step.name}`}</RowButton>
          )
        }
      >
        {format(time) ?? '--'}
      </GroupTileContent>
    </div>
  )
}

/** Leaves its row as high as one without a button, so that nothing jumps when it goes. */
function RowButton(button: { onPressed: () => void; children: string }) {
  return <BorderButton isRound className="-my-1.5" {...button} />
}
