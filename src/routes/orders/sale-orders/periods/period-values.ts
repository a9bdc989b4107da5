import { type Crew, workerEntriesOf } from '#/models/orders/crew'
import { SaleOrderPeriodType } from '#/models/orders/sale-order-period-type'
import type { Time } from '#/models/values/time'
import type { SaleOrderPeriod } from '#/routes/orders/sale-orders/sale-order-period'
import type { Checks } from '#/widgets/form/save-form'

const { day, week, month } = SaleOrderPeriodType

/** Rows that the type hides keep their values. */
export interface PeriodValues {
  type: SaleOrderPeriodType
  interval: number
  timeOfDay: Time
  excludeWeekend: boolean
  weekDays: number[]
  monthDays: number[]
  jobQuantity: number
  startTime: Date
  aheadOfDays: number
  crew: Crew
}

export function valuesOf(period: Partial<SaleOrderPeriod> = {}): Partial<PeriodValues> {
  const { type = day, interval = 1, days, crew } = period
  return {
    type,
    interval,
    timeOfDay: period.time,
    excludeWeekend: period.weekendPostponed,
    weekDays: type === week ? days : [],
    monthDays: type === month ? days : [],
    jobQuantity: period.jobCount,
    startTime: period.startTime,
    aheadOfDays: period.notifyDay,
    crew: crew?.workers.length ? crew : undefined,
  }
}

export const noStartTime = '请选择首次服务时间'
export const wrongAheadOfDays = '请输入正确的提前天数'

export const checksFor = (period: SaleOrderPeriod | undefined): Checks<PeriodValues> => ({
  type: '请选择周期类型',
  interval: (interval = 0) => interval < 1 && '请输入正确的周期间隔',
  timeOfDay: '请选择预约服务时间',
  jobQuantity: (quantity = 0) => quantity < 1 && '请输入正确的服务次数',
  startTime: noStartTime,
  aheadOfDays: (days = 1) => days !== period?.notifyDay && days < 1 && wrongAheadOfDays,
})

export function requestOf(values: Partial<PeriodValues>) {
  const { weekDays, monthDays, excludeWeekend, crew, ...sentAsTheyAre } = values
  const { type = day } = values
  return {
    ...sentAsTheyAre,
    days: { 1: undefined, 2: weekDays, 3: monthDays }[type.code],
    excludeWeekend: type === week ? undefined : excludeWeekend,
    workers: workerEntriesOf(crew),
  }
}
