import { scrollToMiddle } from '#/base/scroll-to-middle'
import { ScheduleDateTick } from '#/models/orders/work-schedule'
import CaretDown from '~icons/ph/caret-down-fill'

interface DayTabsProps {
  ticks: readonly ScheduleDateTick[]
  index: number
  onSelect: (index: number) => void
  /** Runs on a tap on the custom day once that is chosen. */
  onPickCustom: (tick: ScheduleDateTick) => void
}

/** More days than fit side by side: the chosen one comes to the middle. */
export function DayTabs({ ticks, index, onSelect, onPickCustom }: DayTabsProps) {
  return (
    <div
      role="tablist"
      aria-label="日期"
      className="relative flex shrink-0 overflow-x-auto overscroll-x-contain bg-card [scrollbar-width:none] motion-safe:scroll-smooth"
    >
      {ticks.map((tick, place) => (
        <button
          key={tick.title}
          ref={place === index ? scrollToMiddle : undefined}
          type="button"
          role="tab"
          aria-selected={place === index}
          className="group flex min-h-11 shrink-0 px-2.5 active:bg-hint/10 aria-selected:text-accent"
          onClick={() => (tick.custom && place === index ? onPickCustom(tick) : onSelect(place))}
        >
          <span className="flex items-center gap-0.5 border-transparent border-y-2 group-aria-selected:border-b-accent">
            {ScheduleDateTick.formatTitle(tick)}
            {tick.custom && <CaretDown className="size-3" />}
          </span>
        </button>
      ))}
    </div>
  )
}
