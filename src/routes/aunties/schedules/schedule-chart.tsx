import { format } from '#/base/dates/dates'
import { useToday } from '#/common/clock/use-clock'
import type { AuntieScheduleListItem } from '#/models/api/contract/auntie-schedule-content'
import { bands, monthMarks } from './coming-year'

const taken = 'bg-danger/30'
const free = 'bg-hint/20'

export function ChartLegend() {
  return (
    <p className="flex items-center gap-1 text-hint text-xs">
      <i className={`size-3 rounded-xs ${taken}`} />
      已排班
      <i className={`ml-1.5 size-3 rounded-xs border border-hint/40 ${free}`} />
      未排班
    </p>
  )
}

/** When an auntie is taken in the coming year, as a bar. */
export function ScheduleChart({ schedules }: { schedules: readonly AuntieScheduleListItem[] }) {
  const now = useToday()
  return (
    <div className="p-3 pt-4">
      <div className={`relative h-4 overflow-clip rounded-full ${free}`}>
        {bands(schedules, now).map(({ left, width }, place) => (
          <i
            // biome-ignore lint/suspicious/noArrayIndexKey: two periods may be the same
            key={place}
            className={`absolute inset-y-0 ${taken}`}
            style={{ left: `${left * 100}%`, width: `${width * 100}%` }}
          />
        ))}
      </div>
      <p className="flex justify-between pt-2 text-hint text-xs tabular-nums">
        {monthMarks(now).map(month => (
          <span key={+month}>{format(month, 'MM月')}</span>
        ))}
      </p>
    </div>
  )
}
