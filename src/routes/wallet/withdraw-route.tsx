import { useLayoutEffect } from 'react'
import { walletApi } from '#/api/wallet-api'
import { useLoad } from '#/common/loading/use-load'
import { AmountTile } from '#/domains/finances/amount-tile'
import { bankName, type CashOutAccount } from '#/models/money/cash-out-account'
import { confirmed } from '#/models/route-result'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { ChoiceTile } from '#/widgets/form/choices/choice-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { useSave } from '#/widgets/form/save-form'
import { Tile } from '#/widgets/form/tile'
import { useForm } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { showAccountPicker } from './account-picker'
import { balanceText } from './balance-text'

interface Wallet {
  balance?: number
  accounts: CashOutAccount[]
}

async function loadWallet(): Promise<Wallet> {
  const { balance } = await walletApi.wallet()
  const { list: accounts = [] } = await walletApi.accounts()
  return { balance, accounts }
}

/** Has money of the wallet paid out to one of the agency's own accounts. */
export function WithdrawRoute() {
  const wallet = useLoad({ load: loadWallet, on: ['finances', 'cashOutAccounts'] })
  return (
    <Screen header={<AppBar centerTitle title="提现" />}>
      <ReloadableView loaded={wallet}>{wallet => <WithdrawForm {...wallet} />}</ReloadableView>
    </Screen>
  )
}

function WithdrawForm({ balance, accounts }: Wallet) {
  const form = useForm<{ account: CashOutAccount; amount: number }>()
  const { rows, set } = form
  const { account, amount = 0 } = form.values

  useLayoutEffect(() => {
    const picked = rows.account.value?.code
    set({
      account: accounts.find(({ code }) => code === picked) ?? accounts[0],
    })
  }, [accounts, rows, set])

  const withdraw = useSave(form, {
    checks: { account: '请选择收款账户', amount: '请输入提现金额' },
    save: ({ account, amount }) => walletApi.withdraw({ accountCode: account.code, amount }),
    savedText: '提现申请已提交',
    onSaved: () => set({ amount: undefined }),
  })

  return (
    <CardStack>
      <FormGroup>
        <ChoiceTile
          label="收款账户："
          hintText="请选择收款账号"
          controller={rows.account}
          valueFormatter={account => <AccountLines account={account} />}
          onShowPicker={value => showAccountPicker(accounts, value).then(confirmed)}
        />
        <AmountTile label="提现金额：" hintText="请输入提现金额" controller={rows.amount} />
        <Tile label="门店金额" suffixHold={false}>
          <div className="flex min-h-12.5 flex-wrap items-center pl-2">
            <span className="font-medium tabular-nums">{balanceText(balance)}</span>
            <button
              type="button"
              className="min-h-11 px-3 text-accent active:opacity-60"
              onClick={() => set({ amount: balance })}
            >
              全部提现
            </button>
          </div>
        </Tile>
      </FormGroup>
      <PrimaryButton
        size="large"
        className="mt-2"
        disabled={!account || amount <= 0}
        onPressed={withdraw}
      >
        提现
      </PrimaryButton>
      <Notes />
    </CardStack>
  )
}

function AccountLines({ account }: { account: CashOutAccount }) {
  const { number, owner } = account
  return (
    <span>
      {bankName(account)}
      {number && `(${number.slice(-4)})`}
      <span className="block text-hint text-xs">{owner}</span>
    </span>
  )
}

function Notes() {
  return (
    <div className="px-3 py-2 text-hint text-xs leading-relaxed">
      <p>
        1.
        为保证资金安全同时方便操作，我们将在绑卡的时候，给管理员发送绑卡验证码，同时在每一笔提现的时候，都会给管理员发送提醒短信。
      </p>
      <p>
        2. 提现时，微信或支付宝等支付机构将收取您<span className="text-danger">0.6%</span>的手续费。
      </p>
      <p>3. 提现操作完成后，一般一周到账。</p>
    </div>
  )
}
