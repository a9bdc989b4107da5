import { useNotifier } from '#/base/state/use-notifier'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { basicsUtils } from '#/common/reference/basics-utils'
import { withCode } from '#/models/values/codes'
import { WorkOrderStatus } from '#/models/values/statuses'
import { JobHeader } from '#/routes/orders/components/job-header'
import { countOf } from '#/routes/orders/components/order-status-bar'
import { timesText } from '#/routes/orders/sale-orders/sale-order'
import { useWorkOrders } from '#/routes/orders/use-orders'
import { HorizontalBar } from '#/widgets/controls/horizontal-bar'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { ValueRow } from '#/widgets/frame/value-row'
import { WorkOrderList } from './work-order-list'

/** The appointments of one sale order, at first those that nobody has been sent to. */
export function SaleOrderWorkOrderListPage({
  args: { order },
}: RouteProps<'/orders/appointments'>) {
  const { id: saleOrderId } = order
  // The order may have been opened before its unit had a name.
  const units = useLoad({ load: basicsUtils.jobUnits })
  const { orders, counts } = useWorkOrders({ saleOrderId, status: WorkOrderStatus.unassigned })
  const status = useNotifier(orders, ({ query }) => query.status)

  return (
    <Screen header={<AppBar centerTitle title="项目预约记录" />}>
      <JobHeader>
        <ValueRow label="订单编号: ">{order.orderNo ?? '--'}</ValueRow>
        <ValueRow label="项目名称: ">{order.jobName ?? '--'}</ValueRow>
        <ValueRow label="剩/共: ">
          {timesText(order) ?? '--'}
          {withCode(units.data, order.unitId)?.name}
        </ValueRow>
      </JobHeader>
      <div className="mt-1 shrink-0 border-line border-b bg-card px-2.5 py-1.25">
        <HorizontalBar
          label="状态"
          choices={WorkOrderStatus.values}
          choice={status}
          choiceFormat={status => `${status?.name}${counts ? `(${countOf(counts, status)})` : ''}`}
          onChoiceChanged={status => orders.refresh({ saleOrderId, status })}
        />
      </div>
      <WorkOrderList orders={orders} />
    </Screen>
  )
}
