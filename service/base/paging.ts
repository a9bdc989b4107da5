export type Paging = { page?: number; limit?: number }

/** One page of a list; without a limit all of it. `tell` says what the answer holds of a row. */
export function paged<Row>(
  rows: Row[],
  { page = 1, limit = rows.length }: Paging = {},
  tell: (row: Row) => unknown = row => row,
) {
  return { total: rows.length, list: rows.slice((page - 1) * limit, page * limit).map(tell) }
}
