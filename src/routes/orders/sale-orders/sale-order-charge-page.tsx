import { useState } from 'react'
import { orderApi } from '#/api/order-api'
import { orderCustomerApi } from '#/api/order-customer-api'
import { useLoad } from '#/common/loading/use-load'
import { AmountTile } from '#/domains/finances/amount-tile'
import { orderAccounts } from '#/routes/orders/payments/order-accounts'
import { PaymentRemarkTile, PaymentRows } from '#/routes/orders/payments/payment-rows'
import {
  accountCodeOf,
  checkAccount,
  type Payment,
  settlePayment,
} from '#/routes/orders/payments/settle-payment'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { useForm } from '#/widgets/form/use-form'
import type { SaleOrderDetails } from './sale-order-details'

interface ChargeProps {
  order: SaleOrderDetails
}

/** An order without a customer can still be paid into an account. */
async function loadBalance(customerUnicode: string | undefined) {
  if (!customerUnicode) return 0
  return (await orderCustomerApi.details4Order(customerUnicode)).balance ?? 0
}

/** Takes the money for an order that was placed unpaid. */
export function SaleOrderChargePage({ order }: ChargeProps) {
  const balance = useLoad({ load: loadBalance, query: order.customerUnicode })
  if (balance.state !== 'ready') return <PendingFormScreen title="收服务费" loaded={balance} />
  return <ChargeForm order={order} balance={balance.data} />
}

function ChargeForm({ order, balance }: ChargeProps & { balance: number }) {
  const form = useForm<Payment & { paymentRemark: string }>({
    orderAmount: order.orderAmount,
    // The balance, which has no code, is no account that money could arrive in.
    account: order.account?.code ? order.account : undefined,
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
      checks={{
        orderAmount: (amount = 0) => amount <= 0 && '请输入正确的购买金额',
        account: checkAccount,
      }}
      beforeSave={payment => settlePayment(payment, balance)}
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
          balance={balance}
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
