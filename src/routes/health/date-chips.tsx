import { format, weekdayName } from '#/base/dates/dates'
import { scrollToMiddle } from '#/base/scroll-to-middle'

interface DateChipsProps {
  dates: readonly Date[]
  value: Date
  onChanged: (date: Date) => void
}

/** The days on which a hospital takes examinees, to choose one. */
export function DateChips({ dates, value, onChanged }: DateChipsProps) {
  return (
    <div className="relative flex gap-2 overflow-x-auto p-3">
      {dates.map(date => (
        <button
          key={date.getTime()}
          // After a change of hospital the date that stays chosen may lie beyond the edge.
          ref={date === value ? scrollToMiddle : undefined}
          type="button"
          aria-pressed={date === value}
          className="flex min-h-12.5 shrink-0 flex-col justify-center rounded-md border border-transparent bg-hint/12 px-2 active:opacity-70 aria-pressed:border-accent aria-pressed:bg-accent/8 aria-pressed:text-accent"
          onClick={() => onChanged(date)}
        >
          <span>{weekdayName(date)}</span>
          <span>{format(date, 'MM月dd日')}</span>
        </button>
      ))}
    </div>
  )
}
