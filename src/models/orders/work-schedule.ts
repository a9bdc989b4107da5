import { addDays, format, formatHm, today, weekdayName } from '#/base/dates/dates'
import { human } from '#/base/dates/relative-dates'
import { range } from '#/base/numbers'
import type { WorkerScheduleItem } from '#/models/api/order/schedule-content'
import type { Staff } from '#/models/company/staff'

/** The visits of one worker on one day. */
export interface WorkerSchedule {
  readonly staff: Staff
  readonly items: readonly WorkerScheduleItem[]
}

/** A row for each of these people, also for those who have nothing to do. */
export function workerSchedules(
  staffs: readonly Staff[],
  items: readonly WorkerScheduleItem[],
): WorkerSchedule[] {
  return staffs.map(staff => ({
    staff,
    items: items.filter(({ workerUnicode }) => workerUnicode === staff.unicode),
  }))
}

/** The times of day at which a visit begins and ends, as far as they are known. */
export function spanOf({ startTime, hours }: WorkerScheduleItem): string[] {
  if (!startTime) return []
  if (!hours) return [formatHm(startTime)]
  return [startTime, new Date(startTime.getTime() + Math.round(hours * 60) * 60_000)].map(formatHm)
}

/** The timeline runs from 6 to 22 o'clock. */
const firstHour = 6
const hoursShown = 16
const hoursIfUnknown = 2

/** The label of two hours of the timeline. */
export interface ScheduleTimeTick {
  readonly label: string
}

export const timeTicks: readonly ScheduleTimeTick[] = range(
  firstHour,
  firstHour + hoursShown - 2,
  2,
).map(hour => ({ label: `${hour}:00` }))

/** Where a visit lies on the timeline, in shares of its width. An early one moves to its start. */
export function placeOnTimeline({ startTime, hours = hoursIfUnknown }: WorkerScheduleItem) {
  const hour = startTime ? startTime.getHours() + startTime.getMinutes() / 60 : firstHour
  return { left: Math.max(hour - firstHour, 0) / hoursShown, width: hours / hoursShown }
}

/** A day to choose above the schedule. */
export interface ScheduleDateTick {
  readonly title: string
  /** The one that stands for any other day. */
  readonly custom: boolean
  readonly date: Date
}

export const ScheduleDateTick = {
  /** Any other day, at first yesterday; then two weeks from today. */
  dateTicks: (): ScheduleDateTick[] =>
    Array.from({ length: 15 }, (_, place) => {
      const date = addDays(today(), place - 1)
      return { date, custom: place === 0, title: place ? format(date, 'MM-dd') : '其他日期' }
    }),

  /** "今天(一)", "03-02(六)". */
  formatTitle: ({ date }: Pick<ScheduleDateTick, 'date'>) =>
    `${human(date, 'MM-dd', false)}(${weekdayName(date).slice(1)})`,
}
