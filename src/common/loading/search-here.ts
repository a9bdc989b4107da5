import type { Page, Paging } from './paged-list'

/** For a list that the service cannot search: one large page has all rows to look through. */
export async function searchHere<Row>(
  load: (paging: Paging) => Promise<Page<Row>>,
  { page }: Paging,
  matches: (row: Row) => boolean | undefined,
) {
  if (page > 1) return {}
  const { list } = await load({ page: 1, limit: 1000 })
  return { list: list?.filter(matches) }
}
