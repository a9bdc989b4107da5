import { integer, list, record, required, text, type ValueOf } from '#/base/records/record'
import { cents, day } from '#/base/records/record-kinds'

export const WorkFeeStatisticsRequestContent = record({
  stime: day,
  etime: day,
  /** Codes of the workers; without any those of all. */
  adminunicode: list(text),
})

const WorkFeeStatisticsItem = record({
  truename: text,
  total: integer,
  /** Orders without a commission. */
  totalunset: integer,
  totalmoney: cents,
})
export type WorkFeeStatisticsItem = ValueOf<typeof WorkFeeStatisticsItem>

export const WorkFeeStatisticsResponseContent = record({
  list: required(list(WorkFeeStatisticsItem)),
})
