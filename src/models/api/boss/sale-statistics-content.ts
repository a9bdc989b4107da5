/*
 * Describes the request for sales between two days and its answer, which has a count and an amount
 * per order status.
 */
import { integer, list, named, record, required, type ValueOf } from '#/base/records/record'
import { cents, coded, day } from '#/base/records/record-kinds'
import { SaleOrderStatus } from '#/models/values/statuses'

export const SaleStatisticsRequestContent = record({
  start: named('starttime', day),
  end: named('endtime', day),
})

/** The orders of one status. */
const SaleStatisticsItem = record({
  status: named('orderstatus', coded(SaleOrderStatus)),
  count: named('ordertotal', integer),
  amount: named('ordermoney', cents),
})
export type SaleStatisticsItem = ValueOf<typeof SaleStatisticsItem>

/**
 * The list itself is required, while the fields of its rows are not and may be undefined.
 */
export const SaleStatisticsResponseContent = record({ list: required(list(SaleStatisticsItem)) })
