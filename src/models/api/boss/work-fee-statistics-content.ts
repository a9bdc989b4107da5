import { integer, list, record, text } from '#/base/record'
import { cents, day } from '#/base/record-kinds'

export const WorkFeeStatisticsRequestContent = record({
  stime: day,
  etime: day,
  /** Codes of the workers; without any those of all. */
  adminunicode: list(text),
})

export const WorkFeeStatisticsResponseContent = record({
  list: list(
    record({
      truename: text,
      total: integer,
      /** Orders without a commission. */
      totalunset: integer,
      totalmoney: cents,
    }),
  ),
})
