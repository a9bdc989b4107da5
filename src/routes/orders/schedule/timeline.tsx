import type { WorkerScheduleItem } from '#/models/api/order/schedule-content'
import { placeOnTimeline, spanOf, timeTicks, type WorkerSchedule } from '#/models/work-schedule'
import { widthInLetters } from '#/widgets/controls/auto-size-text'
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

/** Of a Chinese character in a block, in points. */
const letterWidth = 10.6

interface ScheduleRowProps extends WorkerSchedule {
  /** In points; a fifth of it holds the name. */
  width: number
  onTap: () => void
}

/** The day of one worker: what stays white is free. */
export function ScheduleRow({ staff, items, width, onTap }: ScheduleRowProps) {
  return (
    <button
      type="button"
      className="flex h-13.75 w-full border-line border-b contain-strict active:opacity-60"
      onClick={onTap}
    >
      <span className="flex w-1/5 flex-wrap content-center justify-center bg-page px-0.5 leading-tight">
        <span className="line-clamp-2">{staff.name ?? '--'}</span>
        <span className="text-hint text-xs leading-4.5">({items.length})</span>
      </span>
      <span className="relative flex-1 overflow-clip" style={grid}>
        {items.map((item, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a visit may have no number
          <VisitBlock key={place} item={item} areaWidth={width * 0.8} />
        ))}
      </span>
    </button>
  )
}

/** One element with one text: a full screen holds fifty, and each clipped part slows scrolling. */
function VisitBlock({ item, areaWidth }: { item: WorkerScheduleItem; areaWidth: number }) {
  const { left, width } = placeOnTimeline(item)
  const span = spanOf(item)
  // "0…" tells nothing: a time stands whole or not at all.
  const fits = (text = '') => text && widthInLetters(text) * letterWidth <= width * areaWidth
  const lines = [
    item.contactName ?? '--',
    [lengthText(item.hours)].find(fits),
    [span.join('-'), span[0]].find(fits),
  ]
  return (
    <span
      className="absolute inset-y-0.5 content-center overflow-clip text-ellipsis whitespace-pre border-y border-warning/40 border-l-2 border-l-warning bg-page text-left text-warning text-xs leading-4 tracking-tighter"
      style={{ left: `${left * 100}%`, width: `${width * 100}%` }}
    >
      {lines.filter(Boolean).join('\n')}
    </span>
  )
}
