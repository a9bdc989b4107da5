import { useSyncExternalStore } from 'react'
import { today } from '#/base/dates/dates'
import { ChangeNotifier } from '#/base/state/change-notifier'
import { listenToAppState } from '#/platform/window/app-state'

const clock = new ChangeNotifier()
const tick = () => clock.notifyListeners()
setInterval(tick, 15_000)
// Phones let the app sleep in the background, and its timers with it.
listenToAppState(isActive => isActive && tick())

/**
 * What `read` takes from the clock, and a new drawing once that is something else: the compiler
 * keeps for ever what a component itself reads off the clock.
 *
 *     const text = useClock(() => moment(time))
 */
export function useClock<T extends string | number | boolean | undefined>(read: () => T): T {
  return useSyncExternalStore(clock.subscribe, read)
}

/** The present day, also on a screen that stays open past midnight. */
export function useToday() {
  return new Date(useClock(() => today().getTime()))
}
