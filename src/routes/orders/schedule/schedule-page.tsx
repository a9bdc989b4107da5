import { useState } from 'react'
import { addDays, today } from '#/base/dates/dates'
import { addMonths } from '#/base/dates/months'
import { useNotifier } from '#/base/state/use-notifier'
import { useToday } from '#/common/clock/use-clock'
import { profileNotifier, workingStore } from '#/common/session/profile-change-notifier'
import { ScheduleDateTick } from '#/models/orders/work-schedule'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { showDatePicker } from '#/widgets/pickers/datetime/date-picker'
import { DayTabs } from './day-tabs'
import { ScheduleContent } from './schedule-content'

/** The custom day stands before it. */
const placeOfToday = 1

/** Who works when, day by day. */
export function SchedulePage() {
  return <DaysFromToday key={useToday().getTime()} />
}

function DaysFromToday() {
  const [ticks, setTicks] = useState(ScheduleDateTick.dateTicks)
  const [index, setIndex] = useState(placeOfToday)
  const [keyword, setKeyword] = useState('')
  const storeId = useNotifier(profileNotifier, workingStore)?.id

  async function pickCustomDay({ date }: ScheduleDateTick) {
    const maxDate = addDays(ticks[placeOfToday]?.date ?? today(), -1)
    const minDate = addMonths(maxDate, -24)
    const picked = await showDatePicker({ date, minDate, maxDate, isRequired: true })
    if (picked?.action !== 'confirm') return
    setTicks(ticks.map(tick => (tick.custom ? { ...tick, date: picked.data } : tick)))
  }

  return (
    <>
      <SearchBar
        hintText="请输入客户手机号姓名,阿姨手机号姓名"
        onChanged={setKeyword}
        onSubmitted={setKeyword}
      />
      <DayTabs ticks={ticks} index={index} onSelect={setIndex} onPickCustom={pickCustomDay} />
      <TabPages isForgetful index={index} onSwipe={setIndex}>
        {ticks.map(({ date }) => (
          // Another store begins without the visits of the one before.
          <ScheduleContent
            key={`${date.getTime()} ${storeId}`}
            date={date}
            keyword={keyword || undefined}
          />
        ))}
      </TabPages>
    </>
  )
}
