import { use, useEffect, useLayoutEffect } from 'react'
import { changes, type Freshness } from '#/api/client/changes'
import { useNotifier } from '#/base/state/use-notifier'
import { useToday } from '#/common/clock/use-clock'
import { InSight } from '#/common/navigation/in-sight'

interface Reloadable {
  readonly freshness: Freshness
  /** Asks again for what is here. Quietly: the user has not asked, and a failure is tried again. */
  follow(): unknown
}

/** In milliseconds. Until one succeeds, a row that was just deleted goes on standing there. */
const tries = [0, 5000, 15_000]
/** What fails is tried again by itself, but not so often that it holds up other requests. */
const retryAfter = 30_000

/**
 * Requests go one at a time: what is out of sight asks again only when the user comes back to it, and
 * what it still waits for goes behind what is in front.
 */
export function useReloadWhenStale(source: Reloadable) {
  const isInSight = use(InSight)
  const version = useNotifier(changes, ({ version }) => version)
  const day = useToday().getTime()
  useLayoutEffect(() => {
    source.freshness.isInSight = isInSight
    return () => {
      source.freshness.isInSight = false
    }
  }, [source, isInSight])
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change and a new day count at once
  useEffect(() => {
    if (!isInSight) return
    const follow = () => source.freshness.isStale && source.follow()
    const timers: ReturnType<typeof setTimeout>[] = []
    // Not at once: details that close because they deleted their record must not ask for it again.
    const followSoon = () => timers.push(...tries.map(after => setTimeout(follow, after)))
    if (source.freshness.isStale) followSoon()
    const retries = setInterval(follow, retryAfter)
    addEventListener('online', followSoon)
    return () => {
      for (const timer of timers) clearTimeout(timer)
      clearInterval(retries)
      removeEventListener('online', followSoon)
    }
  }, [source, isInSight, version, day])
}
