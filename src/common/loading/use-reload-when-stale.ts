import { use, useEffect } from 'react'
import { changes, type Freshness } from '#/api/client/changes'
import { useNotifier } from '#/base/state/use-notifier'
import { InSight } from '#/common/navigation/in-sight'

interface Reloadable {
  readonly freshness: Freshness
  reload(): unknown
}

/** Requests go one at a time: what is out of sight asks only when the user comes back to it. */
export function useReloadWhenStale(source: Reloadable) {
  const isInSight = use(InSight)
  const version = useNotifier(changes, ({ version }) => version)
  useEffect(() => {
    if (!version || !isInSight) return
    // Not at once: details that close because they deleted their record must not ask for it again.
    const timer = setTimeout(() => source.freshness.isStale && source.reload())
    return () => clearTimeout(timer)
  }, [source, isInSight, version])
}
