import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { SaleOrderStatus } from '#/models/values/statuses'
import { BorderButton } from '#/routes/orders/components/order-buttons'
import { callContact, contactText } from '#/routes/orders/customers/contact'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { PeriodsSection } from './periods/periods-section'
import { SaleOrderActions } from './sale-order-actions'
import { loadSaleOrderDetails, type SaleOrderDetails } from './sale-order-details'
import { loadSaleOrderPeriods } from './sale-order-period'
import {
  ExtraDataSection,
  JobSection,
  OtherSection,
  ServiceSection,
  SettlementSection,
  yuanText,
} from './sale-order-sections'

/** All that is known of a sale order, and all that can be done with it. */
export function SaleOrderDetailsPage({ args: { id } }: RouteProps<'/orders/details'>) {
  const loaded = useLoad({ load: loadSaleOrderDetails, query: id, on: ['orders'] })
  const rules = useLoad({ load: loadSaleOrderPeriods, query: id, on: ['orders'] })
  const { data: order } = loaded
  return (
    <Screen
      header={<AppBar centerTitle title="订单详情" />}
      footer={
        order &&
        rules.data &&
        order.status !== SaleOrderStatus.canceled && (
          <SaleOrderActions order={order} periods={rules.data} />
        )
      }
    >
      {order && <SaleOrderDetailsHeader order={order} />}
      <ReloadableView loaded={loaded} onPulled={rules.reload}>
        {order => (
          <LoadView loaded={rules}>
            {periods => (
              <CardStack>
                <ServiceSection order={order} />
                <JobSection order={order} />
                {periods.length > 0 && <PeriodsSection order={order} periods={periods} />}
                <SettlementSection order={order} />
                <OtherSection order={order} />
                <ExtraDataSection order={order} />
              </CardStack>
            )}
          </LoadView>
        )}
      </ReloadableView>
    </Screen>
  )
}

function SaleOrderDetailsHeader({ order }: { order: SaleOrderDetails }) {
  return (
    <div className="shrink-0 border-line border-b bg-card">
      <h2 className="bg-band p-3 font-semibold text-lg text-white">
        {order.status && `${order.status.name}：`}
        {yuanText(order.orderAmount)}
      </h2>
      <div className="flex items-center gap-2 px-3 py-2.5">
        <div className="min-w-0 flex-1">
          <p className="font-medium text-base">{contactText(order)}</p>
          <p className="text-hint">{order.address}</p>
        </div>
        <BorderButton isRound onPressed={() => callContact(order)}>
          拨打电话
        </BorderButton>
      </div>
    </div>
  )
}
