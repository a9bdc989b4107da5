import { use, useEffect } from 'react'
import { changes, type Freshness } from '#/api/client/changes'
import { useNotifier } from '#/base/state/use-notifier'
import { InSight } from '#/common/navigation/in-sight'

interface Reloadable {
  readonly freshness: Freshness
  /** Asks again for what is here. Quietly: the user has not asked, and a failure is tried again. */
  follow(): unknown
}

/** What fails is tried again by itself, but not so often that it holds up other requests. */
const retryAfter = 30_000

/** Requests go one at a time: what is out of sight asks only when the user comes back to it. */
export function useReloadWhenStale(source: Reloadable) {
  const isInSight = use(InSight)
  const version = useNotifier(changes, ({ version }) => version)
  useEffect(() => {
    if (!version || !isInSight) return
    const follow = () => source.freshness.isStale && source.follow()
    // Not at once: details that close because they deleted their record must not ask for it again.
    const timer = setTimeout(follow)
    const retries = setInterval(follow, retryAfter)
    return () => {
      clearTimeout(timer)
      clearInterval(retries)
    }
  }, [source, isInSight, version])
}
