import { type PointerEvent, useRef } from 'react'
import { dayNumber, format, isToday } from '#/base/dates/dates'
import { useClock } from '#/common/clock/use-clock'
import { IconButton } from '#/widgets/controls/icon-button'
import CaretDown from '~icons/ph/caret-down'
import CaretLeft from '~icons/ph/caret-left'
import CaretRight from '~icons/ph/caret-right'
import Dots from '~icons/ph/dots-three-bold'
import {
  type CalendarFormat,
  type CalendarPage,
  calendarFormats,
  daysOf,
  turned,
} from './calendar-page'

interface MonthCalendarProps {
  page: CalendarPage
  selected: Date
  /** By `dayNumber`. */
  counts: ReadonlyMap<number, number>
  onPageChanged: (page: CalendarPage) => void
  onDaySelected: (day: Date) => void
}

const isWeekend = (weekday: number) => weekday % 6 === 0

/** A week, two weeks or a month. A swipe to the side turns the page, one down or up resizes it. */
export function MonthCalendar({
  page,
  selected,
  counts,
  onPageChanged,
  onDaySelected,
}: MonthCalendarProps) {
  const days = daysOf(page)
  const isMonth = page.format === 'month'
  const isOutside = (day: Date) => isMonth && day.getMonth() !== page.focus.getMonth()
  const isSelected = (day: Date) => dayNumber(day) === dayNumber(selected)
  // The marked day names the page and stays in sight when that is resized.
  const focus = days.find(day => isSelected(day) && !isOutside(day)) ?? page.focus

  const turn = (by: 1 | -1) => onPageChanged(turned(page, by))
  const resize = (format?: CalendarFormat) => format && onPageChanged({ format, focus })
  const swipe = useSwipe((right, down) => {
    if (Math.abs(right) > Math.abs(down)) turn(right > 0 ? -1 : 1)
    else resize(calendarFormats[calendarFormats.indexOf(page.format) + Math.sign(down)])
  })

  return (
    <section className="shrink-0 touch-none select-none bg-card px-1" {...swipe}>
      <div className="flex items-center justify-between px-1">
        <IconButton label={isMonth ? '上个月' : '上一页'} onPressed={() => turn(-1)}>
          <CaretLeft className="size-5" />
        </IconButton>
        <h2 className="text-lg">{format(focus, 'yyyy年MM月')}</h2>
        <IconButton label={isMonth ? '下个月' : '下一页'} onPressed={() => turn(1)}>
          <CaretRight className="size-5" />
        </IconButton>
      </div>
      <div className="grid grid-cols-7 text-center">
        {[...'日一二三四五六'].map((name, weekday) => (
          <span key={name} className={isWeekend(weekday) ? 'text-danger' : 'text-hint'}>
            {name}
          </span>
        ))}
        {days.map(day => (
          <DayCell
            key={dayNumber(day)}
            day={day}
            count={counts.get(dayNumber(day))}
            isSelected={isSelected(day)}
            isOutside={isOutside(day)}
            onPressed={() => onDaySelected(day)}
          />
        ))}
      </div>
      <button
        type="button"
        aria-label={isMonth ? '收起日历' : '展开日历'}
        className="flex h-7 w-full items-center justify-center text-hint active:opacity-50"
        onClick={() => resize(isMonth ? 'week' : 'month')}
      >
        <CaretDown className={`size-4 ${isMonth ? 'rotate-180' : ''}`} />
      </button>
    </section>
  )
}

interface DayCellProps {
  day: Date
  count?: number
  isSelected: boolean
  /** It belongs to the month before or after. */
  isOutside: boolean
  onPressed: () => void
}

function DayCell({ day, count = 0, isSelected, isOutside, onPressed }: DayCellProps) {
  const isPresent = useClock(() => isToday(day))

  function colors() {
    if (isSelected) return 'bg-accent text-on-accent'
    if (isPresent) return 'bg-accent/15 text-accent'
    if (isOutside) return 'text-hint'
    return isWeekend(day.getDay()) ? 'text-danger' : ''
  }

  return (
    <button
      type="button"
      aria-label={`${format(day, 'MM月dd日')}${count ? `，${count}项待办` : ''}`}
      aria-pressed={isSelected}
      aria-current={isPresent ? 'date' : undefined}
      className="relative flex h-11 items-center justify-center active:opacity-60"
      onClick={onPressed}
    >
      <span
        className={`flex size-9 items-center justify-center rounded-full text-base ${colors()}`}
      >
        {day.getDate()}
      </span>
      {count > 0 && (
        <span className="absolute right-0 bottom-1 rounded-xs bg-card">
          <span className="flex size-3.75 items-center justify-center whitespace-nowrap rounded-xs border-[0.5px] border-danger bg-danger/10 text-[10px] text-danger">
            {count > 99 ? <Dots className="size-2.5" /> : count}
          </span>
        </span>
      )}
    </button>
  )
}

const swipeLength = 30

/** The handlers of an element that tells how far a finger went across it. */
function useSwipe(onSwiped: (right: number, down: number) => void) {
  const start = useRef<{ x: number; y: number }>(undefined)
  return {
    onPointerDown({ clientX: x, clientY: y }: PointerEvent) {
      start.current = { x, y }
    },
    onPointerMove({ clientX, clientY, buttons }: PointerEvent) {
      if (!start.current || !buttons) return
      const right = clientX - start.current.x
      const down = clientY - start.current.y
      if (Math.hypot(right, down) < swipeLength) return
      start.current = undefined
      onSwiped(right, down)
    },
  }
}
