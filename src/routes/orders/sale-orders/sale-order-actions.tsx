import { orderApi } from '#/api/order-api'
import { pushPage } from '#/common/navigation/navigator'
import { ActionBar, BorderButton, CustomButton } from '#/routes/orders/components/order-buttons'
import { askBeforeChange } from '#/routes/orders/near-time'
import { refuse } from '#/routes/orders/refuse'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { addPeriod } from './periods/add-period'
import { isOver, leftTimes } from './sale-order'
import { SaleOrderChargePage } from './sale-order-charge-page'
import type { SaleOrderDetails } from './sale-order-details'
import { SaleOrderExtraDataPage } from './sale-order-extra-data-page'
import type { SaleOrderPeriod } from './sale-order-period'

interface SaleOrderActionsProps {
  order: SaleOrderDetails
  periods: readonly SaleOrderPeriod[]
}

/** The bar below the details of an order that has not been cancelled. */
export function SaleOrderActions({ order, periods }: SaleOrderActionsProps) {
  const { id, totalTimes = 0 } = order
  const isOpen = !isOver(order)
  const editExtraData = () => pushPage(<SaleOrderExtraDataPage orderId={id} />)
  const charge = () => pushPage(<SaleOrderChargePage order={order} />)

  return (
    <ActionBar>
      <BorderButton isRound onPressed={editExtraData}>
        编辑附加信息
      </BorderButton>
      {isOpen && totalTimes > 1 && leftTimes(order) > 0 && (
        <BorderButton isRound onPressed={() => addPeriod(order, periods.length)}>
          新建自动预约
        </BorderButton>
      )}
      {isOpen && (
        <BorderButton isRound onPressed={() => closeOrder(order)}>
          关闭订单
        </BorderButton>
      )}
      {!order.paid && (
        <CustomButton isRound onPressed={charge}>
          收钱
        </CustomButton>
      )}
    </ActionBar>
  )
}

async function closeOrder({ id: orderId, paid }: SaleOrderDetails) {
  const present = await runWithOverlay('加载中...', orderApi.saleOrderDetails({ orderId }))
  if (!present) return
  // Who closes it for want of payment must hear of the money that a colleague has taken.
  if (present.paid && !paid) return refuse('订单已支付，请核对后再关闭')
  if (!(await askBeforeChange('订单关闭后不可恢复\n确认是否关闭订单?'))) return
  await runWithOverlay('正在关闭', orderApi.closeSaleOrder({ orderId }), { doneText: '订单已关闭' })
}
