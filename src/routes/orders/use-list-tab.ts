import { useEffect, useEffectEvent, useRef } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import type { PagedList } from '#/common/loading/paged-list'
import { profileNotifier, workingStore } from '#/common/session/profile-change-notifier'

interface ListTabOptions {
  /** Else the rows wait for the search key. */
  searchesOnTyping?: boolean
}

/** Ties a list of the orders' home to its search bar, and to the store that the title names. */
export function useListTab<Row, Query extends { keyword?: string }>(
  list: PagedList<Row, Query>,
  { searchesOnTyping }: ListTabOptions = {},
) {
  const query = useNotifier(list, ({ query }) => query)
  const typed = useRef<string>(undefined)

  /** Takes what has been typed along, searched for or not. */
  const nextQuery = (change?: Partial<Query>): Query => ({
    ...list.query,
    keyword: typed.current,
    ...change,
  })
  const refresh = (change?: Partial<Query>) => list.refresh(nextQuery(change))

  // Not even a failure may leave one store's rows under the name of another.
  useOnStoreSwitched(() => list.restart(nextQuery()))

  const search = {
    onChanged(keyword: string) {
      typed.current = keyword
      if (searchesOnTyping) void list.search(nextQuery())
    },
    onSubmitted(keyword: string) {
      typed.current = keyword
      void refresh()
    },
  }
  return { query, refresh, search }
}

function useOnStoreSwitched(handler: () => void) {
  const storeId = useNotifier(profileNotifier, workingStore)?.id
  const known = useRef(storeId)
  const onSwitched = useEffectEvent(handler)
  useEffect(() => {
    // Signing out leaves no store, and nobody to ask for.
    if (storeId === undefined || storeId === known.current) return
    known.current = storeId
    onSwitched()
  }, [storeId])
}
