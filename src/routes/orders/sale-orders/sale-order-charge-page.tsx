import { useState } from 'react'
import { orderApi } from '#/api/order-api'
import { useLoad } from '#/common/loading/use-load'
import { AmountTile } from '#/domains/finances/amount-tile'
import type { Account } from '#/models/money/account'
import { withCode } from '#/models/values/codes'
import { SaleOrderStatus } from '#/models/values/statuses'
import { orderAccounts } from '#/routes/orders/payments/order-accounts'
import { PaymentRemarkTile, PaymentRows } from '#/routes/orders/payments/payment-rows'
import {
  accountCodeOf,
  type Payment,
  paymentChecks,
  settlePayment,
} from '#/routes/orders/payments/settle-payment'
import { refuse } from '#/routes/orders/refuse'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { useForm } from '#/widgets/form/use-form'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import type { SaleOrderDetails } from './sale-order-details'

interface ChargeProps {
  order: SaleOrderDetails
}

/** The order's own account, with its present code to scan. None where it was the balance. */
const loadAccount = async (order: SaleOrderDetails) => ({
  account: withCode(await orderAccounts(order), order.accountCode),
})

/** Takes the money for an order that was placed unpaid. */
export function SaleOrderChargePage({ order }: ChargeProps) {
  const loaded = useLoad({ load: loadAccount, query: order })
  if (!loaded.data) return <PendingFormScreen title="收服务费" loaded={loaded} />
  return <ChargeForm order={order} {...loaded.data} />
}

/** A colleague may have taken the money, or closed the order: then no customer may be asked to pay. */
async function isUnpaid(orderId: string) {
  const order = await runWithOverlay('加载中...', orderApi.saleOrderDetails({ orderId }))
  if (!order) return false
  if (!order.paid && order.status !== SaleOrderStatus.canceled) return true
  return refuse('订单已支付或已关闭，请勿重复收款')
}

function ChargeForm({ order, account }: ChargeProps & { account?: Account }) {
  const form = useForm<Payment & { paymentRemark: string }>({
    orderAmount: order.orderAmount,
    account,
    paymentRemark: order.paymentRemark,
  })
  // Choosing the order's own account again is how it is charged as it stands.
  const [hasChosen, setHasChosen] = useState(false)

  return (
    <FormScreen
      form={form}
      title="收服务费"
      buttonText="确 定"
      disabled={!hasChosen && !form.isChanged}
      checks={paymentChecks}
      beforeSave={async payment =>
        (await isUnpaid(order.id)) && settlePayment(payment, order.customerUnicode)
      }
      savingText="正在保存"
      save={payment =>
        orderApi.saleOrderCharge({
          orderId: order.id,
          orderAmount: payment.orderAmount,
          accountCode: accountCodeOf(payment),
          paymentRemark: payment.paymentRemark,
        })
      }
      savedText="收款成功"
    >
      <FormGroup>
        <PaymentRows
          customerId={order.customerUnicode}
          rows={form.rows}
          accounts={() => orderAccounts(order)}
          onChanged={() => setHasChosen(true)}
        />
        <AmountTile
          label="支付金额(元)"
          hintText="请输入支付金额"
          controller={form.rows.orderAmount}
        />
      </FormGroup>
      <FormGroup title="支付备注">
        <PaymentRemarkTile controller={form.rows.paymentRemark} />
      </FormGroup>
    </FormScreen>
  )
}
