import type { ComponentProps } from 'react'
import { toStringAsGood } from '#/base/numbers'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { workingAccounts } from '#/domains/finances/working-accounts'
import type { OrderCustomer } from '#/models/api/customer/for-order-content'
import type { Account } from '#/models/money/account'
import { useAccount } from '#/routes/orders/customers/use-account'
import { Switch } from '#/widgets/controls/switch'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'

interface PaymentRowsProps {
  customerId?: string
  /** That customer, as far as another screen knows them. */
  customer?: OrderCustomer
  rows: { useBalance: ValueController<boolean>; account: ValueController<Account> }
  /** The accounts that money can arrive in, if not those of the store the user works in. */
  accounts?: () => Promise<Account[]>
  /** Hears of every choice of the user, also of the same one again. */
  onChanged?: () => void
}

/** From the customer's balance, else into an account. A chosen account is kept while it is hidden. */
export function PaymentRows({
  customerId,
  customer,
  rows,
  accounts = workingAccounts,
  onChanged,
}: PaymentRowsProps) {
  const [, useBalance] = useController(rows.useBalance)
  const tile = { controller: rows.useBalance, onChanged }
  return (
    <>
      {customerId ? (
        <CustomerBalance key={customerId} id={customerId} known={customer} {...tile} />
      ) : (
        <BalancePaymentWidget balance={0} {...tile} />
      )}
      {!useBalance && (
        <ChoiceSingleTile
          label="支付方式"
          hintText="请选择支付方式"
          pickerType="keyedlist"
          choices={accounts}
          controller={rows.account}
          onValueChanged={onChanged}
        />
      )}
    </>
  )
}

interface BalancePaymentProps {
  /** In yuan, once it is known. */
  balance?: number
  controller: ValueController<boolean>
  onChanged?: (useBalance: boolean) => void
}

interface CustomerBalanceProps extends Omit<BalancePaymentProps, 'balance'> {
  id: string
  known?: OrderCustomer
}

/** After a lost answer the balance tells whether it has paid the order. */
function CustomerBalance({ id, known, ...tile }: CustomerBalanceProps) {
  const { data } = useAccount(id, known)
  return <BalancePaymentWidget balance={data && (data.balance ?? 0)} {...tile} />
}

function BalancePaymentWidget({ balance, controller: given, onChanged }: BalancePaymentProps) {
  const [controller, useBalance = false] = useController(given)

  function change(useBalance: boolean) {
    controller.value = useBalance
    onChanged?.(useBalance)
  }

  return (
    <label className="flex items-center gap-2 py-2.5 pr-2 pl-3.25">
      <span className="min-w-0 flex-1">
        <span className="block text-base">使用账户余额</span>
        <span className="text-hint">
          剩余额度：{balance === undefined ? '--' : toStringAsGood(balance, 2)}元
        </span>
      </span>
      <Switch checked={useBalance} onChange={change} />
    </label>
  )
}

export function PaymentRemarkTile(tile: ComponentProps<typeof StringInputTile>) {
  return (
    <StringInputTile
      hintText="例:老客户优惠(客户和商家可见,服务人员不可见)"
      keyboardType="multiline"
      maxLength={30}
      suffixHold={false}
      {...tile}
    />
  )
}
