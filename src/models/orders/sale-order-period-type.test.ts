/*
 * Checks the sentence for daily, weekly and monthly appointments.
 */
import { expect, test } from 'vitest'
import { Time } from '#/models/values/time'
import { periodText, SaleOrderPeriodType } from './sale-order-period-type'

const { day, week, month } = SaleOrderPeriodType

// A daily rhythm ignores its days, like the 3 in the first row. Without days a week falls back to
// Monday and a month to the 1st.
test.each([
  [day, 1, [3], false, '每天的08点30分'],
  [day, 3, [], true, '每3天的08点30分 - 周末顺延'],
  [week, 2, [1, 2, 3, 5], false, '每2个星期的星期一至星期三,星期五 08点30分'],
  [week, 1, [], true, '每周的星期一 08点30分'],
  [month, 1, [], true, '每月的1号 08点30分 - 周末顺延'],
  [month, 2, [15], false, '每2个月的15号 08点30分'],
  [undefined, 1, [], false, ''],
])('%o every %i on %j', (type, interval, days, weekendPostponed, text) => {
  expect(periodText({ type, interval, days, weekendPostponed, time: new Time(8, 30) })).toBe(text)
})
