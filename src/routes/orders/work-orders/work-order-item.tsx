import { format } from '#/base/dates/dates'
import { joined } from '#/base/texts'
import { push } from '#/common/navigation/navigator'
import { callPhone } from '#/common/sharing/call-phone'
import type { WorkOrderWorker } from '#/models/api/order/work-order-content'
import { WorkOrderStatus } from '#/models/values/statuses'
import { LargeTileItem } from '#/routes/orders/components/large-tile-item'
import { BorderButton, ButtonRow, CustomButton } from '#/routes/orders/components/order-buttons'
import {
  IconAttributeTitle,
  JobTypeBadge,
  NumberLine,
  statusColors,
} from '#/routes/orders/components/order-lines'
import { assignWorkers, setWorkFee } from '#/routes/orders/crew/dispatch'
import { LeaderFlag } from '#/routes/orders/crew/leader-flag'
import { callContact, contactText } from '#/routes/orders/customers/contact'
import { useIsOtherStore } from '#/routes/orders/use-is-other-store'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'
import Alarm from '~icons/ph/alarm'
import MapPin from '~icons/ph/map-pin'
import Storefront from '~icons/ph/storefront'
import User from '~icons/ph/user'
import UsersThree from '~icons/ph/users-three'
import { hoursText, quantityText, type WorkOrder } from './work-order'

interface WorkOrderItemProps {
  order: WorkOrder
  /** None where the customer is on the screen already. */
  onShowCustomer?: () => void
}

/** The card of an appointment, from which it is dispatched. Its list follows `orders`. */
export function WorkOrderItemWidget({ order, onShowCustomer }: WorkOrderItemProps) {
  const { serviceNo, store, serviceRemind, workers } = order
  const elsewhere = useIsOtherStore(store) ? 'text-danger' : ''
  return (
    <LargeTileItem
      title={
        <span className="font-medium text-base text-body">
          {format(order.serviceTime, 'MM-dd E HH:mm') ?? '--'}
        </span>
      }
      trailing={<Status order={order} />}
      footer={<Actions order={order} onShowCustomer={onShowCustomer} />}
      onPressed={() => push('/orders/appointments/details', { serviceNo })}
    >
      <h3 className="font-semibold text-base">
        <JobTypeBadge type={order.jobType} />
        {joined(' | ', order.jobName ?? '--', quantityText(order), hoursText(order.hours))}
      </h3>
      <NumberLine number={serviceNo} />
      {store && (
        <IconAttributeTitle icon={Storefront} className={elsewhere}>
          {store.name}
        </IconAttributeTitle>
      )}
      <div className="flex items-center justify-between gap-2">
        <IconAttributeTitle icon={User} className="font-medium text-base">
          {contactText(order)}
        </IconAttributeTitle>
        <BorderButton onPressed={() => callContact(order)}>联系客户</BorderButton>
      </div>
      <IconAttributeTitle icon={MapPin}>{order.address ?? '--'}</IconAttributeTitle>
      <IconAttributeTitle
        icon={Alarm}
        className={serviceRemind ? 'text-base text-danger' : 'text-hint'}
      >
        {serviceRemind || '未填写服务提醒'}
      </IconAttributeTitle>
      {workers.length > 0 && <Workers workers={workers} />}
    </LargeTileItem>
  )
}

function Status({ order: { status } }: { order: WorkOrder }) {
  return (
    <span className={`text-lg ${status ? statusColors[status.code] : ''}`}>
      {status === WorkOrderStatus.undone ? '待服务' : (status?.name ?? '--')}
    </span>
  )
}

function Workers({ workers }: { workers: readonly WorkOrderWorker[] }) {
  async function call() {
    const worker = workers.length > 1 ? await showBottomChoices(workers) : workers[0]
    await callPhone(worker?.mobile)
  }

  return (
    <div className="flex items-center justify-between gap-2">
      <IconAttributeTitle icon={UsersThree}>
        <span className="flex flex-wrap gap-x-2">
          {workers.map(({ unicode, name, leader }) => (
            <span key={unicode}>
              {name} {leader && <LeaderFlag isLeader />}
            </span>
          ))}
        </span>
      </IconAttributeTitle>
      <BorderButton onPressed={call}>联系服务人员</BorderButton>
    </div>
  )
}

function Actions({ order, onShowCustomer }: WorkOrderItemProps) {
  const { saleOrderId: id, status } = order
  const isDispatched = status === WorkOrderStatus.undone
  const lacksFee = order.workers.some(({ commission = 0 }) => commission <= 0)
  return (
    <ButtonRow>
      <BorderButton onPressed={() => id && push('/orders/details', { id })}>查看订单</BorderButton>
      <BorderButton onPressed={onShowCustomer}>查看客户</BorderButton>
      {status === WorkOrderStatus.unassigned && (
        <CustomButton className="min-w-15" onPressed={() => assignWorkers(order)}>
          派单
        </CustomButton>
      )}
      {isDispatched && lacksFee && (
        <BorderButton onPressed={() => setWorkFee(order)}>设置提成</BorderButton>
      )}
      {isDispatched && (
        <CustomButton
          className="min-w-15"
          onPressed={() => assignWorkers(order, { isAgain: true })}
        >
          重派
        </CustomButton>
      )}
    </ButtonRow>
  )
}
