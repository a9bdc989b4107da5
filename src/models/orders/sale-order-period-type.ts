/*
 * Puts the rhythm of an automatic appointment into one sentence. The codes 1 to 3 of the period
 * types are also the keys of the tables here, so a new type needs an entry in each.
 */
import { monthDaysText, weekdaysText } from '#/base/dates/day-lists'
import type { Time } from '#/models/values/time'
import { valueClass } from '#/models/values/value-class'

/** What the interval of an automatic appointment is counted in. */
export const SaleOrderPeriodType = valueClass([
  [1, '天', 'day'],
  [2, '周', 'week'],
  [3, '月', 'month'],
])
export type SaleOrderPeriodType = (typeof SaleOrderPeriodType.values)[number]

interface Rhythm {
  type?: SaleOrderPeriodType
  interval?: number
  days: readonly number[]
  time: Time
  weekendPostponed?: boolean
}

const counted = { 1: '天', 2: '个星期', 3: '个月' }

/** "每2个星期的星期一至星期三,星期五 19点00分". */
export function periodText({ type, interval = 1, days, time, weekendPostponed }: Rhythm) {
  if (!type) return ''
  // 1 gives 每周, 2 gives 每2个星期; 0 or less reads like 1.
  const every = interval > 1 ? interval + counted[type.code] : type.name
  // All three texts are built before one is chosen, so both list functions get the days whatever
  // the type.
  const on = {
    1: '',
    2: `${weekdaysText(days) ?? '星期一'} `,
    3: `${monthDaysText(days) ?? '1号'} `,
  }[type.code]
  // A weekly rhythm leaves the postponement out even when it is set.
  const postponed = weekendPostponed && type !== SaleOrderPeriodType.week ? ' - 周末顺延' : ''
  return `每${every}的${on}${time.format('HH点mm分')}${postponed}`
}
