import { format, today, weekdayName } from '#/base/dates'
import { human } from '#/base/relative-dates'
import type { WorkerScheduleItem } from './api/order/schedule-content'
import type { Staff } from './staff'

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
      const date = today()
      date.setDate(date.getDate() + place - 1)
      return { date, custom: place === 0, title: place ? format(date, 'MM-dd') : '其他日期' }
    }),

  /** "今天(一)", "03-02(六)". */
  formatTitle: ({ date }: Pick<ScheduleDateTick, 'date'>) =>
    `${human(date, 'MM-dd', false)}(${weekdayName(date).slice(1)})`,
}
