import type { WorkerScheduleItem } from '#/models/api/order/schedule-content'
import { placeOnTimeline, spanOf, timeTicks, type WorkerSchedule } from '#/models/work-schedule'
import { lengthText } from './visit-length'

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

/** Carries the lines between the labels on down through the rows. */
const grid = {
  backgroundImage: 'linear-gradient(to right, var(--line) 1px, transparent 1px)',
  backgroundSize: `${100 / timeTicks.length}%`,
}

/** The day of one worker: what stays white is free. */
export function ScheduleRow({ staff, items, onTap }: WorkerSchedule & { onTap: () => void }) {
  return (
    <button
      type="button"
      className="flex h-13.75 w-full border-line border-b active:opacity-60"
      onClick={onTap}
    >
      <span className="flex w-1/5 flex-wrap content-center justify-center overflow-clip bg-page px-0.5 leading-tight">
        <span className="line-clamp-2">{staff.name ?? '--'}</span>
        <span className="text-hint text-xs leading-4.5">({items.length})</span>
      </span>
      <span className="relative flex-1 overflow-clip" style={grid}>
        {items.map((item, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a visit may have no number
          <VisitBlock key={place} item={item} />
        ))}
      </span>
    </button>
  )
}

function VisitBlock({ item }: { item: WorkerScheduleItem }) {
  const { left, width } = placeOnTimeline(item)
  const [start, end] = spanOf(item)
  return (
    <span
      className="absolute inset-y-0.5 flex flex-col justify-center overflow-clip rounded-r-sm bg-page pl-0.5 text-left text-warning text-xs leading-4 tracking-tighter shadow-[inset_1.5px_0_var(--warning)] ring-1 ring-warning/40 ring-inset"
      style={{ left: `${left * 100}%`, width: `${width * 100}%` }}
    >
      <span className="truncate font-medium">{item.contactName ?? '--'}</span>
      <span className="truncate">{lengthText(item.hours)}</span>
      {/* An end that finds no room wraps out of sight, and leaves the start whole. */}
      <span className="flex h-4 flex-wrap overflow-clip">
        <span className="truncate">{start}</span>
        {end && <span>-{end}</span>}
      </span>
    </span>
  )
}
