/*
 * Describes the repeating rules by which a sale order gets its visits: one request sets a rule,
 * one answer lists them and one request deletes one. The id read with a listed rule is what the
 * other two send back as `periodId`. Several keys carry different names in each direction, such as
 * `notifyday`, which is `aheadOfDays` going out and `notifyDay` coming in. Workers differ too:
 * their commission goes out in yuan and comes back in cents.
 */
import { chinaTime } from '#/base/records/china-time'
import {
  flag,
  integer,
  type Kind,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { coded, dateTime, ids } from '#/base/records/record-kinds'
import { SaleOrderPeriodType } from '#/models/orders/sale-order-period-type'
import { SaleOrderPeriodStatus } from '#/models/values/statuses'
import { Time } from '#/models/values/time'
import { workerEntries, workerMembers } from './order-members'
import { orderId } from './sale-order-content'

/**
 * Only hours and minutes are written, so 08:30:15 goes out as 08:30 and loses its seconds.
 */
const timeOfDay: Kind<Time> = {
  read: json => Time.parse(text.read(json)),
  write: time => time.format('HH:mm'),
}

export const SetSaleOrderPeriodRequestContent = record({
  orderId,
  /** None for a new rule. */
  periodId: named('cycleid', integer),
  type: named('cycletype', coded(SaleOrderPeriodType)),
  interval: named('cycleinterval', integer),
  days: named('cycleday', ids),
  timeOfDay: named('cycletime', timeOfDay),
  startTime: named('starttime', dateTime),
  aheadOfDays: named('notifyday', integer),
  excludeWeekend: named('weekendpostponed', flag),
  jobCode: named('employcode', text),
  jobQuantity: named('employnum', integer),
  workers: workerEntries,
})

/**
 * The defaults let a caller go through `days` and `workers`, and format `time`, without checking
 * for a missing value first.
 */
const SaleOrderPeriodDetailsItem = record({
  id: named('cycleid', required(integer)),
  type: named('cycletype', coded(SaleOrderPeriodType)),
  interval: named('cycleinterval', integer),
  /** Weekdays from 1 (Monday) to 7, or days of the month. */
  days: named('cycleday', withDefault(ids, [])),
  time: named('cycletime', withDefault(timeOfDay, new Time())),
  startTime: named('starttime', chinaTime),
  lastTime: named('lasttime', chinaTime),
  nextTime: named('nexttime', chinaTime),
  /** How many days before a visit the office is told to send somebody. */
  notifyDay: named('notifyday', integer),
  weekendPostponed: named('weekendpostponed', flag),
  jobName: named('employname', text),
  jobCode: named('employcode', text),
  /** Units at each visit. */
  jobCount: named('employnum', integer),
  unitId: named('unit', integer),
  status: coded(SaleOrderPeriodStatus),
  workers: named('workerlist', withDefault(list(record(workerMembers)), [])),
})
export type SaleOrderPeriodDetailsItem = ValueOf<typeof SaleOrderPeriodDetailsItem>

export const SaleOrderPeriodDetailsResponseContent = record({
  list: withDefault(list(SaleOrderPeriodDetailsItem), []),
})

/**
 * Here the rule's id is required, whereas setting a rule may leave it out to make a new one.
 */
export const DeleteSaleOrderPeriodRequestContent = record({
  orderId,
  periodId: named('cycleid', required(integer)),
})
