import { useRef } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import type { PagedList } from '#/common/loading/paged-list'

interface ListTabOptions {
  /** Else the rows wait for the search key. */
  searchesOnTyping?: boolean
}

/** Ties a list of the orders' home to its search bar. */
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
