import { list, named, record, text, type ValueOf, withDefault } from '#/base/records/record'
import { day, seconds } from '#/base/records/record-kinds'
import { visitHours } from './order-members'

export const WorkSchedulesRequestContent = record({ date: named('starttime', day), keyword: text })

/** One visit of one worker. */
const WorkerScheduleItem = record({
  serviceNo: named('serviceno', text),
  workerUnicode: named('workerunicode', text),
  jobName: named('employname', text),
  contactName: named('contactname', text),
  address: text,
  startTime: named('servicetime', seconds),
  hours: visitHours,
})
export type WorkerScheduleItem = ValueOf<typeof WorkerScheduleItem>

export const WorkSchedulesResponseContent = record({
  list: withDefault(list(WorkerScheduleItem), []),
})
