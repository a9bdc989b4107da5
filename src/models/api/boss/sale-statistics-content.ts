import { integer, list, record } from '#/base/record'
import { cents, day } from '#/base/record-kinds'

export const SaleStatisticsRequestContent = record({ starttime: day, endtime: day })

/** The orders of each status. */
export const SaleStatisticsResponseContent = record({
  list: list(record({ orderstatus: integer, ordertotal: integer, ordermoney: cents })),
})
