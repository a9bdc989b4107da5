import { type ReactNode, useState } from 'react'
import type { Topic } from '#/api/client/changes'
import { type DateRange, pastMonth } from '#/base/dates/date-range'
import { useLoad } from '#/common/loading/use-load'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { DropDownMenu } from '#/widgets/overlays/drop-down-menu'
import { pickShownDays } from '#/widgets/pickers/datetime/date-range-picker'
import { customPeriod, type Period, periods, periodText } from './period'

interface StatisticsViewProps<T> {
  load: (range: DateRange) => Promise<T>
  on: readonly Topic[]
  firstPeriod: Period
  /** Also offers all time, and a custom range without an end. */
  allowInfinity?: boolean
  children: (figures: T) => ReactNode
}

/** Figures of the days that are chosen in the bar above them. */
export function StatisticsView<T>({
  load,
  on,
  firstPeriod,
  allowInfinity,
  children,
}: StatisticsViewProps<T>) {
  const [period, setPeriod] = useState(firstPeriod)
  const figures = useLoad({ load: ({ range }: Period) => load(range() ?? {}), query: period, on })

  async function choose(picked: Period) {
    if (picked === periods.custom) {
      const days = await pickShownDays({ range: period.range() ?? pastMonth(), allowInfinity })
      if (days) setPeriod(customPeriod(days))
    } else if (picked === period) await figures.reload()
    else setPeriod(picked)
  }

  return (
    <>
      <div className="flex shrink-0 items-center border-line border-b bg-card px-3">
        日期：
        <DropDownMenu<Period>
          title="日期"
          className="justify-start"
          items={Object.values(periods).filter(item => allowInfinity || item !== periods.all)}
          selectedItems={[period]}
          displayFormatter={periodText}
          onItemPicked={choose}
        />
      </div>
      <ReloadableView loaded={figures}>{children}</ReloadableView>
    </>
  )
}
