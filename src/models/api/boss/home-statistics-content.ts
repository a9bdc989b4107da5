import { integer, record } from '#/base/record'
import { cents } from '#/base/record-kinds'

export const HomeStatisticsResponseContent = record({
  orderCountMonth: integer,
  orderCountDay: integer,
  /** Today's sales. */
  orderAmountDay: cents,
})
