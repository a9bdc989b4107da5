import { useSyncExternalStore } from 'react'
import type { ChangeNotifier } from './change-notifier'

/**
 * What `read` takes from a notifier, and a new rendering whenever it notifies.
 * Read inside of `read`: the compiler would keep what the component itself reads off the object.
 */
export function useNotifier<N extends ChangeNotifier, T>(notifier: N, read: (notifier: N) => T): T {
  'use no memo'
  useSyncExternalStore(notifier.subscribe, () => notifier.version)
  return read(notifier)
}
