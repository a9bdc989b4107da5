import type { DateRange } from '#/base/dates/date-range'
import { addDays, format } from '#/base/dates/dates'
import { equals } from '#/base/equals'
import { useToday } from '#/common/clock/use-clock'
import { pickShownDays } from '#/widgets/pickers/datetime/date-range-picker'

interface DateRangeTextBarProps {
  /** Without ends for all days. */
  range: DateRange
  onChanged: (range: DateRange) => void
}

const presets = [
  { title: '全部' },
  { title: '昨天', offset: -1 },
  { title: '今天', offset: 0 },
  { title: '明天', offset: 1 },
]

/** Narrows a list down to one of the days around today, or to any others. */
export function DateRangeTextBar({ range, onChanged }: DateRangeTextBarProps) {
  const { start, end } = range
  const today = useToday()
  const chosen = presets.find(({ offset }) => equals(rangeOf(today, offset), range))

  async function pick() {
    const picked = await pickShownDays({ range: start && range })
    if (picked) onChanged(picked)
  }

  return (
    <fieldset
      aria-label="日期"
      className="flex min-w-0 shrink-0 divide-x divide-line border-line border-b bg-card"
    >
      {presets.map(preset => (
        <button
          key={preset.title}
          type="button"
          aria-pressed={preset === chosen}
          className={`flex-1 ${cell}`}
          onClick={() => preset !== chosen && onChanged(rangeOf(today, preset.offset))}
        >
          {preset.title}
        </button>
      ))}
      <button type="button" aria-pressed={!chosen} className={`w-25 ${cell}`} onClick={pick}>
        {chosen ? '自定义' : `${format(start, 'MM/dd')}-${format(end, 'MM/dd')}`}
      </button>
    </fieldset>
  )
}

const cell =
  'min-h-11 text-hint active:bg-hint/10 aria-pressed:bg-accent/5 aria-pressed:text-accent'

function rangeOf(today: Date, offset: number | undefined): DateRange {
  const day = offset === undefined ? undefined : addDays(today, offset)
  return { start: day, end: day }
}
