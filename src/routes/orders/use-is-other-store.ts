import { useNotifier } from '#/base/state/use-notifier'
import { profileNotifier, workingStore } from '#/common/session/profile-change-notifier'
import type { Store } from '#/models/company/store'

/** Whether an order belongs to another store than the one that the user works in. */
export function useIsOtherStore(store: Store | undefined) {
  const current = useNotifier(profileNotifier, workingStore)
  return store !== undefined && current !== undefined && store.id !== current.id
}
