import { changes } from '#/api/client/changes'
import { financeApi } from '#/api/finance-api'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import type { AccountListItem } from '#/models/api/finance/account-list-content'
import { Switch } from '#/widgets/controls/switch'
import { FormGroup } from '#/widgets/form/form-group'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { AccountEditor, storesUsing } from './account-editor'

const notes = [
  '1. 选择微信账户等二维码收款时，资金将直接收到家政公司的指定微信账户。',
  '2. 选择禾米系统账户，资金是收到家政公司的禾米账户，后期提现即可。',
  '3. 选择家政公司对公微信账户，即可直接收款到微信支付的对公账户，请联系客户经理技术支持。',
  '4. 该收款账户，将同时在客户阿姨收付款，保洁模块等地方使用到。',
].join('\n')

const loadAccounts = async () => (await financeApi.accounts()).list ?? []

const edit = (account?: AccountListItem) => pushPage(<AccountEditor account={account} />)

/** The accounts that customers pay into. */
export function AccountSettingsRoute() {
  const accounts = useLoad({ load: loadAccounts, on: ['accounts', 'stores'] })

  async function setEnabled({ code, name = '' }: AccountListItem, enabled: boolean) {
    const call = financeApi.updateAccount({ code, enabled, replacesStores: false })
    await runWithOverlay(`${enabled ? '启' : '禁'}用${name}...`, call, {
      onDone: () =>
        accounts.change(all => all.map(one => (one.code === code ? { ...one, enabled } : one))),
    })
  }

  return (
    <Screen
      header={<AppBar centerTitle title="设置资金帐户和收款二维码" />}
      footer={<BottomButton onPressed={() => edit()}>添加其他资金帐户</BottomButton>}
    >
      <ReloadableView loaded={accounts} onPulled={() => changes.announce('organisation')}>
        {accounts => (
          <CardStack>
            <FormGroup note={notes}>
              {accounts.map(account => (
                <AccountRow
                  key={account.code}
                  account={account}
                  onSwitched={enabled => setEnabled(account, enabled)}
                />
              ))}
            </FormGroup>
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}

interface AccountRowProps {
  account: AccountListItem
  onSwitched: (enabled: boolean) => void
}

function AccountRow({ account, onSwitched }: AccountRowProps) {
  return (
    <div className="flex">
      <button
        type="button"
        className="flex min-w-0 flex-1 flex-col gap-0.5 p-3 text-left active:bg-hint/10"
        onClick={() => edit(account)}
      >
        <span className="text-base">{account.name}</span>
        <span className="text-hint">{storesUsing(account).length}个门店适用</span>
      </button>
      <label className="flex items-center px-3">
        <span className="sr-only">启用{account.name}</span>
        <Switch checked={account.enabled} onChange={onSwitched} />
      </label>
    </div>
  )
}
