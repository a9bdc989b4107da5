import { changes, type Topic } from '#/api/client/changes'
import { listenToAppState } from '#/platform/window/app-state'

/**
 * For what the user pays or signs in another app. The service hears of it from there, often after the
 * user is back, and who came back only to look something up goes on there: the next return counts, too.
 */
export function askForOutcome(topic: Topic) {
  const ask = () => {
    changes.announce(topic)
    setTimeout(() => changes.announce(topic), 5000)
  }
  ask()
  const stop = listenToAppState(isActive => {
    if (!isActive) return
    stop()
    ask()
  })
}
