import { useEffect, useLayoutEffect, useState } from 'react'
import { changes, Freshness, type Topic } from '#/api/client/changes'
import { equals } from '#/base/equals'
import { ChangeNotifier } from '#/base/state/change-notifier'
import { useNotifier } from '#/base/state/use-notifier'
import { authorized } from '#/common/session/failures'
import { listenToAppState } from '#/platform/window/app-state'
import { useReloadWhenStale } from './use-reload-when-stale'

type Load<T, Query> = (query: Query, show: (draft: T) => void) => Promise<T>

interface LoadOptions<T, Query> {
  /** May `show` what it has while the rest is on its way. That stands where the rest fails. */
  load: Load<T, Query>
  /** All that the answer depends on: with another one, what was loaded goes and is asked anew. */
  query?: NoInfer<Query>
  /** What is here already: the service is asked only once that is stale. */
  first?: NoInfer<T>
  /** What makes the data stale. An edit form names nothing: it keeps what it began with. */
  on?: readonly Topic[]
}

type State<T> = (
  | { state: 'ready'; data: T }
  | { state: 'loading' | 'failed'; data?: undefined }
) & {
  /** What was shown until it was discarded. Its view is only hidden, and keeps what was typed there. */
  discarded?: T
}

export type Loaded<T> = State<T> & {
  /** Never fails. What is shown stays meanwhile, and also after a failure. */
  reload: () => Promise<void>
  /** Takes over what was just saved: the service is not asked for it again. */
  change: (change: (data: T) => T) => void
}

/** In milliseconds. After that, colleagues may have changed what the user takes for the present. */
const longAway = 5 * 60_000
let leftAt = Infinity
listenToAppState(isActive => {
  if (isActive && Date.now() - leftAt > longAway) changes.announce('return')
  leftAt = isActive ? Infinity : Date.now()
})

/**
 * Loads what a screen shows, for all of it, bars included. Tells the user of failures.
 *
 *     const store = useLoad({ load: companyApi.storeInfo, query: { id }, on: ['stores'] })
 *     <LoadView loaded={store}>{store => …}</LoadView>
 */
export function useLoad<T, Query = unknown>({
  load,
  query,
  first,
  on,
}: LoadOptions<T, Query>): Loaded<T> {
  const [loader, setLoader] = useState(() => new Loader(load, query as Query, on, first))
  if (!equals(query, loader.query)) setLoader(new Loader(load, query as Query, on))

  useLayoutEffect(() => loader.loadWith(load), [loader, load])
  useEffect(() => void loader.start(), [loader])
  useReloadWhenStale(loader)

  const state = useNotifier(loader, ({ state }) => state)
  return { ...state, reload: loader.reload, change: loader.change }
}

/** The answer to one query. Of several calls the newest counts. */
class Loader<T, Query> extends ChangeNotifier {
  state: State<T>
  readonly freshness: Freshness
  #calls = 0

  constructor(
    private load: Load<T, Query>,
    readonly query: Query,
    on?: readonly Topic[],
    first?: T,
  ) {
    super()
    this.state = first === undefined ? { state: 'loading' } : { state: 'ready', data: first }
    this.freshness = new Freshness(on && [...on, 'return'])
  }

  start() {
    if (this.state.state === 'loading') return this.reload()
  }

  loadWith(load: Load<T, Query>) {
    this.load = load
  }

  readonly reload = () => {
    if (this.state.state === 'failed') this.#set({ ...this.state, state: 'loading' })
    return this.#ask()
  }

  readonly follow = () => this.#ask(true)

  async #ask(followsByItself = false) {
    const { state, data } = this.state
    if (state === 'ready' && this.freshness.isDiscarded)
      this.#set({ state: 'loading', discarded: data })
    const call = ++this.#calls
    const set = (state: State<T>) => {
      if (call === this.#calls) this.#set(state)
    }
    const isFirst = this.state.state !== 'ready'
    let draft: State<T> | undefined
    const show = (data: T) => {
      draft = { state: 'ready', data }
      if (isFirst) set(draft)
    }
    // What is out of sight is tried again when the user comes to it, and what a draft lacks by itself.
    const isQuiet = () => Boolean(draft) || followsByItself || !this.freshness.isInSight
    try {
      const data = await this.freshness.askAnew(() =>
        authorized(this.load(this.query, show), { isQuiet }),
      )
      set({ state: 'ready', data })
    } catch {
      if (draft) set(draft)
      else if (this.state.state !== 'ready') set({ ...this.state, state: 'failed' })
    }
  }

  readonly change = (change: (data: T) => T) => {
    if (this.state.state !== 'ready') return
    this.freshness.renew()
    this.#set({ state: 'ready', data: change(this.state.data) })
  }

  #set(state: State<T>) {
    this.state = state
    this.notifyListeners()
  }
}
