import { companyApi } from '#/api/company-api'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { InvoiceTitleTile, invoiceTitles } from '#/domains/company/invoice-title-tile'
import { LocationTile } from '#/domains/places/location-tile'
import type { StoreInfoResponseContent, TitleItem } from '#/models/api/company/store-content'
import { fullAddress, type LocationInfo, locationOf, placeOf } from '#/models/places/location-info'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'

export function NewStoreRoute() {
  return <StoreForm />
}

export function EditStoreRoute({ args: { id } }: RouteProps<'/settings/store/edit'>) {
  const store = useLoad({ load: companyApi.storeInfo, query: { id } })
  if (!store.data) return <PendingFormScreen title="门店详情" loaded={store} />
  return <StoreForm store={{ ...store.data, id }} />
}

interface StoreValues {
  name: string
  phone: string
  location: LocationInfo
  houseNumber: string
  title: TitleItem
}

const valuesOf = (store?: StoreInfoResponseContent): Partial<StoreValues> => ({
  name: store?.name,
  phone: store?.phone,
  location: locationOf(store),
  title: invoiceTitles(store).title,
})

interface StoreFormProps {
  /** None for a new one. */
  store?: StoreInfoResponseContent & { id: number }
}

function StoreForm({ store }: StoreFormProps) {
  const { titles } = invoiceTitles(store)
  const form = useForm(
    valuesOf(store),
    store && (() => companyApi.storeInfo({ id: store.id }).then(valuesOf)),
  )

  function save({ location, houseNumber = '', title, ...values }: Partial<StoreValues>) {
    const address = fullAddress(location) + houseNumber
    const fields = { ...values, ...placeOf(location), address }
    return store
      ? companyApi.updateStore({ ...fields, id: store.id, titleId: title?.id })
      : companyApi.newStore(fields)
  }

  return (
    <FormScreen
      form={form}
      title={store ? '门店详情' : '添加门店'}
      buttonText={store ? '保 存' : '添 加'}
      disabled={store && !form.isTouched}
      checks={{
        name: '请输入门店名称',
        phone: '请输入客服电话',
        location: location => !fullAddress(location) && '请选择门店地址',
      }}
      savingText="正在保存信息..."
      save={save}
      onSaved={(_, { name }) => store && profileNotifier.renameStore(store.id, name)}
    >
      <FormGroup>
        <StringInputTile label="门店名称" hintText="请输入门店名称" controller={form.rows.name} />
        <StringInputTile label="客服电话" hintText="请输入客服电话" controller={form.rows.phone} />
        <LocationTile
          label={store ? '门店地址' : '小区/大厦/街道'}
          hintText="点击选择"
          editable={!!store}
          controller={form.rows.location}
        />
        {!store && (
          <StringInputTile
            label="楼号/门牌号"
            hintText="例: 1号楼一单元101室"
            controller={form.rows.houseNumber}
          />
        )}
      </FormGroup>
      {titles.length > 0 && (
        <FormGroup note="抬头是用在给阿姨购买保险和申请发票等相关需要公司抬头的地方；可以选择使用公司默认抬头，或者门店单独抬头。">
          <InvoiceTitleTile
            label="抬头"
            hintText="请选择抬头"
            titles={titles}
            controller={form.rows.title}
          />
        </FormGroup>
      )}
    </FormScreen>
  )
}
