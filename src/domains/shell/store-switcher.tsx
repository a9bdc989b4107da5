import type { MouseEvent } from 'react'
import { userApi } from '#/api/user-api'
import { useNotifier } from '#/base/state/use-notifier'
import { useLoad } from '#/common/loading/use-load'
import { useReloadWhenStale } from '#/common/loading/use-reload-when-stale'
import { storeUtils } from '#/common/reference/store-utils'
import { profileNotifier, workingStore } from '#/common/session/profile-change-notifier'
import type { StoreReference } from '#/models/company/profile'
import { showPopupMenu } from '#/widgets/overlays/popup-menu'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import CaretDown from '~icons/ph/caret-down-bold'

/** The title of the main screens: the store the user works in, and the way to another one. */
export function StoreSwitcher() {
  const { data: stores = [] } = useLoad({ load: storeUtils.accessStores, on: ['stores', 'staff'] })
  const current = useNotifier(profileNotifier, workingStore)
  // A switch without an answer may have been carried out.
  useReloadWhenStale(profileNotifier)
  const name =
    (stores.find(({ id }) => id === current?.id) ?? current ?? stores[0])?.name ?? '<未找到门店>'
  if (stores.length < 2) return name

  const offerStores = ({ currentTarget }: MouseEvent) =>
    showPopupMenu(
      currentTarget,
      stores.map(store => ({
        label: store.name ?? '',
        isChecked: store.id === current?.id,
        onPressed: () => switchTo(store),
      })),
    )

  async function switchTo(store: StoreReference) {
    const switched = await runWithOverlay(
      '正在切换门店...',
      userApi.switchStore({ storeId: store.id }),
    )
    if (switched) profileNotifier.currentStore = store
  }

  return (
    <button
      type="button"
      aria-haspopup="menu"
      className="flex max-w-full items-center gap-1 py-2"
      onClick={offerStores}
    >
      <span className="truncate">{name}</span>
      <CaretDown className="size-3.5 shrink-0" />
    </button>
  )
}
