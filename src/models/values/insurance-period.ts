import { valueClass } from './value-class'

/** The units in which cover is sold, in the order in which they are offered. */
export const InsurancePeriod = valueClass([
  [2, '天', 'day'],
  [1, '月', 'month'],
  [0, '年', 'year'],
])
export type InsurancePeriod = (typeof InsurancePeriod.values)[number]
