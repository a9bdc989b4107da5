import { integer, list, record } from '#/base/records/record'
import { day, seconds } from '#/base/records/record-kinds'

/** The first and the last day. */
export const SummaryListRequestContent = record({ stime: day, etime: day })

/** How many to-dos fall on each day that has any. */
export const SummaryListResponseContent = record({
  total: integer,
  list: list(record({ reminddate: seconds, total: integer })),
})
