import { moment2 } from '#/base/dates/relative-dates'
import { toStringAsGood } from '#/base/numbers'
import { joined } from '#/base/texts'
import { useClock } from '#/common/clock/use-clock'
import { push } from '#/common/navigation/navigator'
import { LargeTileItem } from '#/routes/orders/components/large-tile-item'
import { BorderButton, ButtonRow, CustomButton } from '#/routes/orders/components/order-buttons'
import {
  IconAttributeTitle,
  JobTypeBadge,
  NumberLine,
  statusColors,
} from '#/routes/orders/components/order-lines'
import { serviceTimeText } from '#/routes/orders/components/service-time'
import { callContact, contactText } from '#/routes/orders/customers/contact'
import { useIsOtherStore } from '#/routes/orders/use-is-other-store'
import Clock from '~icons/ph/clock'
import MapPin from '~icons/ph/map-pin'
import Storefront from '~icons/ph/storefront'
import User from '~icons/ph/user'
import { isOver, leftTimes, type SaleOrder, timesText } from './sale-order'

interface SaleOrderItemProps {
  order: SaleOrder
  /** None where the customer is on the screen already. */
  onShowCustomer?: () => void
}

/** The card of a sale order, with all that is done most often. */
export function SaleOrderItemWidget({ order, onShowCustomer }: SaleOrderItemProps) {
  const { store, serviceTime } = order
  const elsewhere = useIsOtherStore(store) ? 'text-danger' : ''
  const times = timesText(order)
  const boughtAt = useClock(() => moment2(order.createTime, { showWeek: false }))
  return (
    <LargeTileItem
      title={`购买时间: ${boughtAt ?? '--'}`}
      trailing={<OrderStatus order={order} />}
      footer={<Actions order={order} onShowCustomer={onShowCustomer} />}
      onPressed={() => push('/orders/details', { id: order.id })}
    >
      <div className="flex items-baseline gap-2">
        <h3 className="min-w-0 flex-1 font-semibold text-base">
          <JobTypeBadge type={order.jobType} />
          {order.jobName ?? '--'} {times && <span className="whitespace-nowrap">({times})</span>}
        </h3>
        <span className="max-w-1/3 truncate text-hint">{order.reference?.name}</span>
      </div>
      <NumberLine number={order.orderNo} />
      {store && (
        <IconAttributeTitle icon={Storefront} className={elsewhere}>
          {store.name}
        </IconAttributeTitle>
      )}
      {serviceTime && (
        <IconAttributeTitle icon={Clock} className={elsewhere}>
          {serviceTimeText(serviceTime)}
        </IconAttributeTitle>
      )}
      <IconAttributeTitle icon={User} className="text-base">
        {contactText(order)}
      </IconAttributeTitle>
      <IconAttributeTitle icon={MapPin}>{order.address ?? '--'}</IconAttributeTitle>
    </LargeTileItem>
  )
}

function OrderStatus({ order: { status, orderAmount = 0 } }: { order: SaleOrder }) {
  const amount = orderAmount > 0 ? `¥${toStringAsGood(orderAmount, 2)}元` : undefined
  return (
    <span className={status && statusColors[status.code]}>
      {joined('：', status?.name, amount)}
    </span>
  )
}

function Actions({ order, onShowCustomer }: SaleOrderItemProps) {
  return (
    <ButtonRow>
      <BorderButton onPressed={onShowCustomer}>查看客户</BorderButton>
      <BorderButton onPressed={() => callContact(order)}>拨打电话</BorderButton>
      <BorderButton onPressed={() => push('/orders/appointments', { order })}>
        预约记录
      </BorderButton>
      {leftTimes(order) > 0 && !isOver(order) && (
        <CustomButton onPressed={() => push('/orders/appointments/new', { saleOrderId: order.id })}>
          新建预约
        </CustomButton>
      )}
    </ButtonRow>
  )
}
