import { changes } from '#/api/client/changes'
import { useLoad } from '#/common/loading/use-load'
import { push } from '#/common/navigation/navigator'
import { storeUtils } from '#/common/reference/store-utils'
import { MainBar } from '#/domains/shell/main-bar'
import type { Store } from '#/models/company/store'
import { Card, CardStack } from '#/widgets/frame/card'
import { FloatingButton } from '#/widgets/frame/floating-button'
import { Screen } from '#/widgets/frame/screen'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import MapPin from '~icons/ph/map-pin'
import Users from '~icons/ph/users'

/** The company's stores. */
export function StoreSettingsRoute() {
  const stores = useLoad({ load: storeUtils.stores, on: ['stores', 'staff'] })
  return (
    <Screen header={<MainBar title="门店设置" />}>
      <ReloadableView loaded={stores} onPulled={() => changes.announce('stores')}>
        {stores => (
          <CardStack>
            <p className="px-3 text-hint">共{stores.length}家门店</p>
            <Card isFlush className="mb-18 divide-y divide-line">
              {stores.map(store => (
                <StoreRow key={store.id} store={store} />
              ))}
            </Card>
          </CardStack>
        )}
      </ReloadableView>
      <FloatingButton onPressed={() => push('/settings/store/new')}>
        添加
        <br />
        门店
      </FloatingButton>
    </Screen>
  )
}

function StoreRow({ store: { id, name, isMain, address, userCount } }: { store: Store }) {
  return (
    <button
      type="button"
      className="flex w-full flex-col gap-1.5 p-3 text-left active:bg-hint/10"
      onClick={() => push('/settings/store/edit', { id })}
    >
      <span className="flex items-baseline gap-2">
        <span className="min-w-0 flex-1 font-medium text-base">{name}</span>
        <span className="shrink-0 text-hint">{isMain ? '总店' : '分店'}</span>
      </span>
      <span className="flex items-center gap-1.5">
        <MapPin className="size-4 shrink-0 text-hint" />
        <span className="min-w-0 flex-1">{address}</span>
        <RowArrow />
      </span>
      <span className="flex items-center gap-1.5 text-hint">
        <Users className="size-4 shrink-0" />
        使用帐号数: {userCount ?? 0}
      </span>
    </button>
  )
}
