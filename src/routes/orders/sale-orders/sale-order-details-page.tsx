import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { BorderButton } from '#/domains/orders/components/order-buttons'
import { callContact, contactText } from '#/domains/orders/contact'
import { loadSaleOrderDetails, type SaleOrderDetails } from '#/domains/orders/sale-order-details'
import { loadSaleOrderPeriods } from '#/domains/orders/sale-order-period'
import { SaleOrderStatus } from '#/models/values/statuses'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { PeriodsSection } from './periods/periods-section'
import { SaleOrderActions } from './sale-order-actions'
import {
  ExtraDataSection,
  JobSection,
  OtherSection,
  ServiceSection,
  SettlementSection,
  yuanText,
} from './sale-order-sections'

async function loadOrder(id: string) {
  return { order: await loadSaleOrderDetails(id), periods: await loadSaleOrderPeriods(id) }
}

/** All that is known of a sale order, and all that can be done with it. */
export function SaleOrderDetailsPage({ args: { id } }: RouteProps<'/orders/details'>) {
  const loaded = useLoad({ load: loadOrder, query: id, on: ['orders'] })
  const { data } = loaded
  return (
    <Screen
      header={<AppBar plain centerTitle title="订单详情" />}
      footer={
        data && data.order.status !== SaleOrderStatus.canceled && <SaleOrderActions {...data} />
      }
    >
      {data && <SaleOrderDetailsHeader order={data.order} />}
      <ReloadableView loaded={loaded}>
        {({ order, periods }) => (
          <CardStack>
            <ServiceSection order={order} />
            <JobSection order={order} />
            {periods.length > 0 && <PeriodsSection order={order} periods={periods} />}
            <SettlementSection order={order} />
            <OtherSection order={order} />
            <ExtraDataSection order={order} />
          </CardStack>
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
