/*
 * Asks for the visits of one day, optionally narrowed by a keyword, and reads them one entry per
 * worker. A visit with two workers therefore comes as two entries with the same `serviceNo`. A
 * missing list reads as an empty one.
 */
import { chinaTime } from '#/base/records/china-time'
import { list, named, record, text, type ValueOf, withDefault } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'
import { visitHours } from './order-members'

export const WorkSchedulesRequestContent = record({ date: named('starttime', day), keyword: text })

/** One visit of one worker. */
const WorkerScheduleItem = record({
  serviceNo: named('serviceno', text),
  workerUnicode: named('workerunicode', text),
  jobName: named('employname', text),
  contactName: named('contactname', text),
  address: text,
  startTime: named('servicetime', chinaTime),
  hours: visitHours,
})
export type WorkerScheduleItem = ValueOf<typeof WorkerScheduleItem>

export const WorkSchedulesResponseContent = record({
  list: withDefault(list(WorkerScheduleItem), []),
})
