/*
 * Describes the answer with order counts for month and day and the day's sales.
 */
import { integer, record } from '#/base/records/record'
import { cents } from '#/base/records/record-kinds'

export const HomeStatisticsResponseContent = record({
  orderCountMonth: integer,
  orderCountDay: integer,
  /** Today's sales. */
  orderAmountDay: cents,
})
