/*
 * Describes the request for commissions in a period, for chosen workers or all, and the answer
 * with one row of totals per worker.
 */
import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { cents, day } from '#/base/records/record-kinds'

/**
 * The period travels as `stime` and `etime` here, not as `starttime` and `endtime` like that of
 * the sale statistics.
 */
export const WorkFeeStatisticsRequestContent = record({
  start: named('stime', day),
  end: named('etime', day),
  /** Codes of the workers; without any those of all. */
  workerCodes: named('adminunicode', list(text)),
})

const WorkFeeStatisticsItem = record({
  staffName: named('truename', text),
  total: integer,
  /** Orders without a commission. */
  unsetCount: named('totalunset', integer),
  amount: named('totalmoney', cents),
})
export type WorkFeeStatisticsItem = ValueOf<typeof WorkFeeStatisticsItem>

export const WorkFeeStatisticsResponseContent = record({
  list: required(list(WorkFeeStatisticsItem)),
})
