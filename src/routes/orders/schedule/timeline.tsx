import type { ReactNode } from 'react'
import type { WorkerScheduleItem } from '#/models/api/order/schedule-content'
import { placeOnTimeline, timeTicks, type WorkerSchedule } from '#/models/orders/work-schedule'
import { blockText } from './visit-texts'

/** The hours above the rows. */
export function ScheduleTimeLine() {
  return (
    <div className="flex shrink-0 border-line border-y bg-page pl-[20%] text-hint text-xs leading-7">
      {timeTicks.map(({ label }) => (
        <span
          key={label}
          className="min-w-0 flex-1 whitespace-nowrap text-center tracking-tighter shadow-[inset_1px_0_var(--line)]"
        >
          {label}
        </span>
      ))}
    </div>
  )
}

/** Carries the lines between the labels on down, behind the rows. */
export function TimelineGrid({ children }: { children: ReactNode }) {
  return (
    <div className="shrink-0 bg-[linear-gradient(to_right,var(--line)_1px,transparent_1px)] bg-size-[10%]">
      {children}
    </div>
  )
}

interface ScheduleRowProps extends WorkerSchedule {
  /** In points; a fifth of it holds the name. */
  width: number
  onPressed: () => void
}

/** The day of one worker: what stays blank is free. */
export function ScheduleRow({ staff, items, width, onPressed }: ScheduleRowProps) {
  return (
    <button
      type="button"
      className="grid h-13.75 w-full grid-cols-[20%_80%] grid-rows-1 border-line border-b contain-strict active:opacity-60"
      onClick={onPressed}
    >
      <span className="flex flex-wrap content-center items-baseline justify-center bg-page leading-tight">
        {staff.name ?? '--'}
        <span className="text-hint text-xs">({items.length})</span>
      </span>
      {items.map((item, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a visit may have no number
        <VisitBlock key={place} item={item} areaWidth={width * 0.8} />
      ))}
    </button>
  )
}

/** A screen holds fifty: neither positioned nor clipped, they need no layers while it scrolls. */
function VisitBlock({ item, areaWidth }: { item: WorkerScheduleItem; areaWidth: number }) {
  const { left, width } = placeOnTimeline(item)
  return (
    <span
      className="col-start-2 row-start-1 my-0.5 whitespace-pre border-warning border-l-2 bg-page py-px text-left text-warning text-xs leading-4 tracking-tighter ring-1 ring-warning/30"
      style={{ marginLeft: `${left * 100}%`, width: `${width * 100}%` }}
    >
      {blockText(item, width * areaWidth - 2)}
    </span>
  )
}
