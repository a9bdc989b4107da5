import { changes, Freshness, type Topic } from '#/api/client/changes'
import { asking, currentUrgency, urgency } from '#/api/client/urgency'
import { FormatError, type Kind } from '#/base/records/record'
import type { PreferenceKey } from '#/platform/preferences'
import { listenToAppState } from '#/platform/window/app-state'
import { PersistableMemoryCache } from './persistable-memory-cache'

type Key = string | number
type Lists<T> = Record<Key, T[]>

export interface CacheOptions<T> {
  /** What makes the lists stale, besides a sign-in. */
  on?: readonly Topic[]
  /** Where they survive a restart. */
  stored?: { key: PreferenceKey; kind: Kind<Lists<T>> }
  /** They are the same for every company, and outlast a sign-in. */
  isPublic?: boolean
  /** With which others they are dropped when the user asks for that. */
  group?: 'references' | 'organisation'
}

/**
 * Reference lists of one kind, each asked for once and then kept for a while. Fails when the
 * service cannot be asked: whoever needs the list tells the user, or does not.
 */
export class CachedLists<T, K extends Key> {
  readonly #cache: PersistableMemoryCache<Lists<T>>
  readonly #freshness: Freshness
  #running: Record<Key, Promise<Lists<T>>> = {}

  constructor(
    private readonly load: (request: K) => Promise<Lists<T>>,
    { on = [], stored, isPublic, group = 'references' }: CacheOptions<T> = {},
  ) {
    // Changes count from the start of the run: a stored list may be stale before this code is loaded.
    this.#freshness = new Freshness(isPublic ? on : [...on, 'session', group], 0)
    this.#cache = new PersistableMemoryCache(stored)
    if (!stored) return
    // At once, or stale lists that nobody asks for would be back after a restart.
    const follow = () => this.#freshness.isStale && this.clear()
    follow()
    changes.subscribe(follow)
    // An app in the background can be ended without a word.
    listenToAppState(isActive => isActive || this.#cache.persist())
  }

  /**
   * A list of the caller's own, who may change it. `request` says what to ask for where one answer
   * brings several lists. Nobody asks again while the same request is running.
   */
  async get(key: K, request = key): Promise<T[]> {
    if (this.#freshness.isStale) this.clear()
    const known = this.#cache.data?.[key]
    if (known) return [...known]
    this.#running[request] ??= this.#ask(request)
    const lists = await this.#running[request]
    const list = lists[key]
    if (!list) throw new FormatError(String(key), lists)
    return [...list]
  }

  clear() {
    this.#freshness.startOver()
    this.#cache.remove()
    this.#running = {}
  }

  #ask(request: K) {
    const running = this.#running
    const asker = currentUrgency()
    return asking(
      () => Math.max(asker(), urgency.names),
      () => this.load(request),
    )
      .then(lists => {
        // What was asked before a `clear` may be another company's.
        const isCurrent = running === this.#running
        if (isCurrent) this.#cache.data = { ...this.#cache.data, ...lists }
        return lists
      })
      .finally(() => {
        delete running[request]
      })
  }
}
