import { walletApi } from '#/api/wallet-api'
import { type Loaded, useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { bankName, type CashOutAccount, CashOutKind } from '#/models/money/cash-out-account'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { CardList } from '#/widgets/lists/card-list'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import Circle from '~icons/ph/circle'
import CreditCard from '~icons/ph/credit-card-fill'
import RadioButton from '~icons/ph/radio-button-fill'
import Alipay from '~icons/simple-icons/alipay'
import { NewAccount } from './new-account'

/** Lets the user pick where the money goes. Gives nothing after going back. */
export function showAccountPicker(known: CashOutAccount[], value?: CashOutAccount) {
  return pushPage<CashOutAccount>(close => (
    <AccountPicker known={known} value={value} close={close} />
  ))
}

interface AccountPickerProps {
  /** Shown until the service has answered. */
  known: CashOutAccount[]
  value?: CashOutAccount
  close: Close<CashOutAccount>
}

const loadAccounts = async () => (await walletApi.accounts()).list ?? []

const noAccounts = (
  <p className="m-auto p-8 text-center text-hint leading-relaxed">
    没有提现账户
    <br />
    赶快去添加一个吧
  </p>
)

function AccountPicker({ known, value, close }: AccountPickerProps) {
  const loaded = useLoad({ load: loadAccounts, on: ['cashOutAccounts'] })
  const shown: Loaded<CashOutAccount[]> =
    loaded.state === 'loading' && !loaded.discarded
      ? { ...loaded, state: 'ready', data: known }
      : loaded

  return (
    <Screen
      header={<AppBar centerTitle title="提现帐户管理" />}
      footer={<BottomButton onPressed={() => pushPage(<NewAccount />)}>新增提现账户</BottomButton>}
    >
      <ReloadableView loaded={shown}>
        {accounts => (
          <CardList rows={accounts} keyOf={({ code }) => code} placeholder={noAccounts}>
            {account => (
              <AccountCard
                account={account}
                isPicked={account.code === value?.code}
                onPressed={() => close(account)}
              />
            )}
          </CardList>
        )}
      </ReloadableView>
    </Screen>
  )
}

interface AccountCardProps {
  account: CashOutAccount
  isPicked: boolean
  onPressed: () => void
}

function AccountCard({ account, isPicked, onPressed }: AccountCardProps) {
  const [Icon, color] =
    account.type === CashOutKind.alipay ? [Alipay, '#448aff'] : [CreditCard, '#536dfe']
  return (
    <Card className="flex items-center gap-3" onPressed={onPressed}>
      <span className="shrink-0 rounded-full p-2 text-white" style={{ background: color }}>
        <Icon className="size-6" />
      </span>
      <span className="flex min-w-0 flex-1 flex-col gap-0.5 text-hint">
        <span className="font-medium text-body">{bankName(account)}</span>
        <span>{account.owner}</span>
        <span>账号：{account.number}</span>
      </span>
      {isPicked ? (
        <RadioButton role="img" aria-label="已选" className="size-6 shrink-0 text-accent" />
      ) : (
        <Circle className="size-6 shrink-0 text-hint" />
      )}
    </Card>
  )
}
