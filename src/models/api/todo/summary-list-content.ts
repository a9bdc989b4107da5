import { chinaTime } from '#/base/records/china-time'
import { integer, list, named, record } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'

/** The first and the last day. */
export const SummaryListRequestContent = record({
  start: named('stime', day),
  end: named('etime', day),
})

/** How many to-dos fall on each day that has any. */
export const SummaryListResponseContent = record({
  total: integer,
  list: list(record({ date: named('reminddate', chinaTime), total: integer })),
})
