import { useState } from 'react'
import { interviewApi } from '#/api/interview-api'
import { type DateRange, pastMonth } from '#/base/dates/date-range'
import { addDays, format, today } from '#/base/dates/dates'
import { useNotifier } from '#/base/state/use-notifier'
import { usePagedList } from '#/common/loading/use-paged-list'
import { MainBar } from '#/domains/shell/main-bar'
import { showTypes } from '#/models/api/interview/interview-content'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { pickShownDays } from '#/widgets/pickers/datetime/date-range-picker'
import CaretDown from '~icons/ph/caret-down-fill'
import { InterviewCard } from './interview-card'

const aroundToday = (): DateRange => ({ start: addDays(today(), -10), end: addDays(today(), 10) })

/** The interviews that are planned, and those that have been held. */
export function InterviewsRoute() {
  const [index, setIndex] = useState(0)
  return (
    <Screen header={<MainBar centerTitle title="面试管理" />}>
      <TabBar titles={['面试安排', '面试记录']} index={index} onSelect={setIndex} />
      <TabPages index={index} onSwipe={setIndex} isForgetful>
        <InterviewsView showType={showTypes.schedule} firstRange={aroundToday} />
        <InterviewsView showType={showTypes.history} firstRange={pastMonth} />
      </TabPages>
    </Screen>
  )
}

function InterviewsView({
  showType,
  firstRange,
}: {
  showType: number
  firstRange: () => DateRange
}) {
  const interviews = usePagedList({
    load: ({ page, limit, query }) =>
      interviewApi.interviews({ page, limit, ...query(), showType }),
    keyOf: ({ id }) => id,
    // Asked at each load: the first range moves on with the days, one that was picked stays.
    query: firstRange,
    on: ['interviews'],
  })
  const range = useNotifier(interviews, ({ query }) => query())

  async function pickRange() {
    const picked = await pickShownDays({ title: '请选择面试时间', range, allowInfinity: true })
    if (picked) void interviews.refresh(() => picked)
  }

  return (
    <>
      <button
        type="button"
        className="flex min-h-11 shrink-0 items-center justify-center gap-1 bg-card px-2 active:bg-hint/10"
        onClick={pickRange}
      >
        <span className="shrink-0 text-hint">面试时间: </span>
        <span className="flex flex-wrap justify-end gap-x-1 tabular-nums leading-tight">
          <span>{format(range.start)}</span>{' '}
          <span>{range.end ? `至 ${format(range.end)}` : '至今'}</span>
        </span>
        <CaretDown className="size-3 shrink-0 text-hint" />
      </button>
      <PagedListView list={interviews} gap={8}>
        {interview => (
          <InterviewCard interview={interview} hasActions={showType === showTypes.schedule} />
        )}
      </PagedListView>
    </>
  )
}
