import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'

export type CategoryPage = Paging & { typeid?: number }

/** Courses, articles and posters are the same for every agency, and listed by category. */
export function pageOf<Row extends { typeid: number }>(
  rows: Row[],
  { typeid, ...paging }: CategoryPage,
  tell: (row: Row) => object,
) {
  const ofCategory = rows.filter(row => typeid === undefined || row.typeid === typeid)
  return paged(ofCategory, paging, tell)
}
