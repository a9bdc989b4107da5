import { userApi } from '#/api/user-api'
import { useNotifier } from '#/base/state/use-notifier'
import { useLoad } from '#/common/loading/use-load'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { storeUtils } from '#/common/reference/store-utils'
import { profileNotifier, workingStore } from '#/common/session/profile-change-notifier'
import type { StoreReference } from '#/models/company/profile'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import CaretDown from '~icons/ph/caret-down-bold'
import Check from '~icons/ph/check-bold'

/** The title of the main screens: the store the user works in, and the way to another one. */
export function StoreSwitcher() {
  const { data: stores = [] } = useLoad({ load: storeUtils.accessStores, on: ['stores', 'staff'] })
  const current = useNotifier(profileNotifier, workingStore)
  const name =
    (stores.find(({ id }) => id === current?.id) ?? current ?? stores[0])?.name ?? '<未找到门店>'
  if (stores.length < 2) return name

  async function choose() {
    const store = await pushPopup<StoreReference>(close => (
      <StoreMenu stores={stores} current={current} close={close} />
    ))
    if (!store) return
    const switched = await runWithOverlay(
      '正在切换门店...',
      userApi.switchStore({ storeid: store.id }),
    )
    if (switched) profileNotifier.currentStore = store
  }

  return (
    <button
      type="button"
      aria-haspopup="menu"
      className="flex max-w-full items-center gap-1 py-2"
      onClick={choose}
    >
      <span className="truncate">{name}</span>
      <CaretDown className="size-3.5 shrink-0" />
    </button>
  )
}

interface StoreMenuProps {
  stores: StoreReference[]
  current?: StoreReference
  close: Close<StoreReference>
}

function StoreMenu({ stores, current, close }: StoreMenuProps) {
  return (
    <div
      role="menu"
      className="bubble absolute top-[calc(env(safe-area-inset-top)+52px)] left-3 max-h-[70%] min-w-52 max-w-[calc(100%-24px)] overflow-y-auto rounded-xl bg-card py-1 shadow-xl"
    >
      {stores.map(store => (
        <button
          key={store.id}
          type="button"
          role="menuitemradio"
          aria-checked={store.id === current?.id}
          className="flex min-h-12 w-full items-center justify-between gap-4 px-4 py-2 text-left text-base active:bg-page"
          onClick={() => close(store)}
        >
          {store.name}
          {store.id === current?.id && <Check className="size-4 shrink-0 text-accent" />}
        </button>
      ))}
    </div>
  )
}
