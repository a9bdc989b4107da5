import { useState } from 'react'
import { PagedList, type PagedListOptions } from './paged-list'

/** A list that lasts as long as its screen. What it is made from counts as of the first drawing. */
export function usePagedList<Row, Query = undefined>(options: PagedListOptions<Row, Query>) {
  const [list] = useState(() => new PagedList(options))
  return list
}
