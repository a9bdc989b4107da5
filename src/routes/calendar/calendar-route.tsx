import { useState } from 'react'
import { isToday } from '#/base/dates/dates'
import { useNotifier } from '#/base/state/use-notifier'
import { useOnOpen } from '#/base/use-on-open'
import { useClock } from '#/common/clock/use-clock'
import { useReloadWhenStale } from '#/common/loading/use-reload-when-stale'
import { BottomBar } from '#/domains/shell/bottom-bar'
import { MainBar } from '#/domains/shell/main-bar'
import { FloatingButton } from '#/widgets/frame/floating-button'
import { FailureView, LoadingView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { CalendarCautionsView } from './calendar-cautions-view'
import { CalendarController } from './calendar-controller'
import { daysOf } from './calendar-page'
import { MonthCalendar } from './month-calendar'

/** The user's to-dos, day by day. */
export function CalendarRoute() {
  const [calendar] = useState(() => new CalendarController())
  const { page, selected, wanted, counts, shown, hasFailed } = useNotifier(
    calendar,
    ({ state }) => state,
  )
  useOnOpen(() => void calendar.reload())
  useReloadWhenStale(calendar)

  const isAtToday = useClock(() => isToday(wanted) && daysOf(page).some(isToday))
  const pending = hasFailed ? <FailureView onRetry={() => calendar.reload()} /> : <LoadingView />
  return (
    <Screen header={<MainBar title="今日待办" />} footer={<BottomBar tab="/home" />}>
      <MonthCalendar
        page={page}
        selected={selected}
        counts={counts}
        onPageChanged={page => calendar.setPage(page)}
        onDaySelected={day => calendar.select(day)}
      />
      <div
        key={shown?.day.getTime()}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: to-dos without a link could not be scrolled by keys
        tabIndex={0}
        className="flex min-h-0 flex-1 flex-col overflow-y-auto overscroll-contain"
      >
        {shown ? <CalendarCautionsView {...shown} /> : pending}
      </div>
      {!isAtToday && (
        <FloatingButton onPressed={() => calendar.backToToday()}>
          返回
          <br />
          今天
        </FloatingButton>
      )}
    </Screen>
  )
}
