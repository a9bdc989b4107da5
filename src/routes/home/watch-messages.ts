import { isDebug } from '#/common/session/global'
import { removeBadge } from '#/platform/notices/badge'
import { listenToAppState } from '#/platform/window/app-state'

/** Asks for new notices now and then while the app is in sight. Gives the function that ends this. */
export function watchMessages(refresh: () => void) {
  let timer: ReturnType<typeof setInterval> | undefined

  function start() {
    if (!isDebug) timer ??= setInterval(refresh, 15_000)
  }

  function stop() {
    clearInterval(timer)
    timer = undefined
  }

  start()
  const stopListening = listenToAppState(isActive => {
    if (!isActive) return stop()
    removeBadge().catch(() => {})
    start()
  })
  return () => {
    stop()
    stopListening()
  }
}
