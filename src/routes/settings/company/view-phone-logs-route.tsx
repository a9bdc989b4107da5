import { useState } from 'react'
import { baseinfoApi } from '#/api/baseinfo-api'
import { type DateRange, pastMonth, rangeText } from '#/base/dates/date-range'
import { equals } from '#/base/equals'
import { useToday } from '#/common/clock/use-clock'
import { useLoad } from '#/common/loading/use-load'
import { push } from '#/common/navigation/navigator'
import type { ViewPhoneLogItem } from '#/models/api/baseinfo/view-phone-content'
import { TimeText } from '#/widgets/controls/time-text'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card, CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { VirtualRows } from '#/widgets/lists/virtual-rows'
import { pickShownDays } from '#/widgets/pickers/datetime/date-range-picker'
import CaretDown from '~icons/ph/caret-down-bold'

/** Who in the company has looked at whose phone number. */
export function ViewPhoneLogsRoute() {
  const [chosen, setChosen] = useState<DateRange>()
  const today = useToday()
  const range = chosen ?? pastMonth(today)
  const logs = useLoad({
    load: baseinfoApi.viewPhoneLogs,
    query: { start: range.start, end: range.end },
  })

  async function pickRange() {
    const picked = await pickShownDays({ title: '请选择查看时间', range, allowInfinity: true })
    if (!picked) return
    if (equals(picked, range)) await logs.reload()
    else setChosen(picked)
  }

  return (
    <Screen header={<AppBar centerTitle title="电话查看记录" />}>
      <button
        type="button"
        className="flex min-h-11 shrink-0 items-center justify-center gap-1 border-line border-b bg-card px-2 text-base active:bg-hint/10"
        onClick={pickRange}
      >
        查看时间: {rangeText(range, 'yyyy-MM-dd')}
        <CaretDown className="size-3.5 shrink-0 text-hint" />
      </button>
      <ReloadableView loaded={logs}>
        {({ list = [] }) => (
          <CardStack>
            <Card isFlush>
              <VirtualRows rows={list} keyAt={place => place}>
                {log => <LogRow log={log} />}
              </VirtualRows>
            </Card>
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}

function LogRow({ log }: { log: ViewPhoneLogItem }) {
  const { viewType, unicode, name, staffName, time } = log
  const isAuntie = viewType === 0
  return (
    <button
      type="button"
      className="flex min-h-12.5 w-full items-center gap-2.5 border-line border-b p-3 text-left active:bg-hint/10"
      onClick={() =>
        unicode && push(isAuntie ? '/aunties/resume' : '/customers/deails', { unicode })
      }
    >
      <span className="min-w-0 flex-1">
        <span className="mr-2.5 text-hint">
          <TimeText time={time} />
        </span>
        <span className="inline-block">
          <span className="text-accent">{staffName}</span>
          请求查看{isAuntie ? '阿姨' : '客户'}
          <span className="text-accent">{name}</span>
          的电话。
        </span>
      </span>
      <RowArrow />
    </button>
  )
}
