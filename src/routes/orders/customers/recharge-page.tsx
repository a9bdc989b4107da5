import { orderCustomerApi } from '#/api/order-customer-api'
import type { Loaded } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import { notNegative } from '#/domains/finances/not-negative'
import { workingAccounts } from '#/domains/finances/working-accounts'
import { useCustomerPhone } from '#/domains/people/call-masked-phone'
import type { OrderCustomerDetails } from '#/models/api/customer/for-order-content'
import type { Account } from '#/models/money/account'
import { PayType } from '#/models/money/subject'
import { AccentBand } from '#/routes/orders/components/accent-band'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { DoubleInputTile, StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card } from '#/widgets/frame/card'
import { LoadView } from '#/widgets/frame/load-view'
import { confirm } from '#/widgets/overlays/dialogs'
import { BalanceRecordsPage } from './balance-records-page'
import { Figure } from './figure'
import { useAccount } from './use-account'

interface RechargeValues {
  payType: PayType
  /** The principal and the gift money, in yuan. */
  amount: number
  giftAmount: number
  account: Account
  remark: string
}

const payTypes = [PayType.payment, PayType.receipt]
const isTopUp = (payType?: PayType) => payType === PayType.receipt
const nameOf = (payType?: PayType) => (isTopUp(payType) ? '充值' : '扣减')

interface RechargeProps {
  customer: OrderCustomerDetails
}

/** Adds to what a customer has prepaid, or takes from it. */
export function RechargePage({ customer }: RechargeProps) {
  const account = useAccount(customer.unicode, customer)
  const form = useForm<RechargeValues>({ payType: PayType.receipt })
  const { rows } = form
  const recordsButton = (
    <button
      type="button"
      className="min-h-11 px-3 text-accent active:opacity-60"
      onClick={() => pushPage(<BalanceRecordsPage customer={customer} account={account.data} />)}
    >
      余额明细
    </button>
  )

  return (
    <FormScreen
      form={form}
      title="充值"
      header={<AppBar centerTitle title="充值" actions={recordsButton} />}
      banner={<Summary customer={customer} account={account} />}
      buttonText="确定"
      checks={{
        payType: (payType, { amount = 0, giftAmount = 0 }) =>
          payType ? amount <= 0 && giftAmount <= 0 && '请输入金额' : '请选择操作类型',
        amount: notNegative('本金金额'),
        giftAmount: notNegative('赠金金额'),
        account: (account, { payType }) => isTopUp(payType) && !account && '请选择支付方式',
      }}
      beforeSave={({ payType }) => confirm(`确认是否${nameOf(payType)}客户余额?`)}
      savingText="正在保存"
      save={({ payType, account, amount = 0, giftAmount = 0, remark }) =>
        orderCustomerApi.pay({
          customerUnicode: customer.unicode,
          payType,
          accountCode: isTopUp(payType) ? account?.code : undefined,
          amount,
          giftAmount,
          remark,
        })
      }
      savedText="保存成功"
    >
      <FormGroup>
        <ChoiceSingleLabelTile
          label="类型"
          choices={payTypes}
          choiceFormatter={nameOf}
          controller={rows.payType}
        />
        <DoubleInputTile label="本金" hintText="请输入本金" controller={rows.amount} />
        <DoubleInputTile label="赠金" hintText="请输入赠金" controller={rows.giftAmount} />
        {isTopUp(form.values.payType) && (
          <ChoiceSingleTile
            label="支付方式"
            hintText="请选择支付方式"
            pickerType="cupertino"
            choices={workingAccounts}
            controller={rows.account}
          />
        )}
        <StringInputTile label="备注" hintText="请输入备注" controller={rows.remark} />
      </FormGroup>
    </FormScreen>
  )
}

function Summary({ customer, account }: RechargeProps & { account: Loaded<OrderCustomerDetails> }) {
  const phone = useCustomerPhone(customer)
  return (
    <AccentBand>
      <div className="flex flex-col gap-2 px-3 pt-3">
        <p className="text-base text-white">
          <AutoSizeText>{`客户信息：${customer.name ?? ''} ${phone}`}</AutoSizeText>
        </p>
        <Card className="shadow-sm">
          <LoadView loaded={account}>
            {({ cash, giftCash }) => (
              <div className="grid grid-cols-2 divide-x divide-hint/30 *:items-center">
                <Figure label="本金剩余" value={cash} />
                <Figure label="赠金剩余" value={giftCash} />
              </div>
            )}
          </LoadView>
        </Card>
      </div>
    </AccentBand>
  )
}
