import { integer, list, named, record, required, type ValueOf } from '#/base/records/record'
import { cents, coded, day } from '#/base/records/record-kinds'
import { SaleOrderStatus } from '#/models/values/statuses'

export const SaleStatisticsRequestContent = record({ starttime: day, endtime: day })

/** The orders of one status. */
const SaleStatisticsItem = record({
  status: named('orderstatus', coded(SaleOrderStatus)),
  ordertotal: integer,
  ordermoney: cents,
})
export type SaleStatisticsItem = ValueOf<typeof SaleStatisticsItem>

export const SaleStatisticsResponseContent = record({ list: required(list(SaleStatisticsItem)) })
