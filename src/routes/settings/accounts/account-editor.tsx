import { financeApi } from '#/api/finance-api'
import { storeUtils } from '#/common/reference/store-utils'
import { Media } from '#/common/uploads/media'
import { uploaded } from '#/common/uploads/upload-checks'
import type { AccountListItem } from '#/models/api/finance/account-list-content'
import { ChoiceMultiTile } from '#/widgets/form/choices/choice-multi-tile'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { FlagTile } from '#/widgets/form/switch-tile'
import { useForm } from '#/widgets/form/use-form'

interface AccountValues {
  name: string
  enabled: boolean
  qrcode: Media
  stores: { id: number; name?: string }[]
  /** Those that are stored by now: no row shows them, so each save has them loaded anew. */
  storedStores: { id: number }[]
}

interface AccountEditorProps {
  /** None for a new one. */
  account?: AccountListItem
}

/** An account lists every store of the company, also those where it is off. */
export const storesUsing = ({ stores }: AccountListItem) => stores.filter(({ enabled }) => enabled)

const valuesOf = (account?: AccountListItem): Partial<AccountValues> => ({
  name: account?.name,
  enabled: account?.enabled,
  qrcode: Media.stored(account?.qrcodeImageUrl),
  stores: account && storesUsing(account),
  storedStores: account && storesUsing(account),
})

async function loadValues(code: string | undefined) {
  const { list = [] } = await financeApi.accounts()
  const account = list.find(account => account.code === code)
  return account && valuesOf(account)
}

export function AccountEditor({ account }: AccountEditorProps) {
  const form = useForm(valuesOf(account), account && (() => loadValues(account.code)))

  function save(values: Partial<AccountValues>) {
    const { name, enabled = false, qrcode, stores = [], storedStores = [] } = values
    const qrcodeImage = qrcode?.remotePath
    const storeIds = stores.map(({ id }) => id)
    if (!account) {
      return financeApi.newAccount({ name, enabled, qrcodeImage: qrcodeImage ?? '', storeIds })
    }
    const replacesStores =
      storedStores.length !== storeIds.length ||
      storedStores.some(({ id }) => !storeIds.includes(id))
    return financeApi.updateAccount({
      code: account.code,
      name,
      enabled,
      qrcodeImage,
      replacesStores,
      storeIds: replacesStores ? storeIds : undefined,
    })
  }

  return (
    <FormScreen
      form={form}
      title={`${account ? '修改' : '添加'}资金帐户和收款二维码`}
      buttonText="保 存"
      disabled={!form.isTouched}
      checks={{
        name: '请输入账户名称',
        qrcode: uploaded({ failed: '收款二维码上传失败，请重新上传' }),
      }}
      save={save}
    >
      <FormGroup>
        <StringInputTile label="账户名称" hintText="请输入账户名称" controller={form.rows.name} />
        <FlagTile label="是否启用账户" controller={form.rows.enabled} />
        <ChoiceSingleMediaTile label="收款二维码" controller={form.rows.qrcode} />
        <ChoiceMultiTile
          pickerType="keyedlist"
          label="适用门店"
          hintText="请选择适用门店"
          choices={storeUtils.stores}
          controller={form.rows.stores}
        />
      </FormGroup>
    </FormScreen>
  )
}
