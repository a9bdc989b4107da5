import { useState } from 'react'
import { orderApi } from '#/api/order-api'
import { type Loaded, useLoad } from '#/common/loading/use-load'
import { staffUtils } from '#/common/reference/staff-utils'
import { storeUtils } from '#/common/reference/store-utils'
import { type WorkerSchedule, workerSchedules } from '#/models/orders/work-schedule'
import { EmptyView } from '#/widgets/frame/load-view'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { VirtualRows } from '#/widgets/lists/virtual-rows'
import { showScheduleDialog } from './schedule-dialog'
import { ScheduleRow, ScheduleTimeLine, TimelineGrid } from './timeline'

interface Day {
  date: Date
  keyword?: string
}

/** The busiest first. Who is free is listed for the user's own stores, and not in a search. */
async function loadDay(day: Day) {
  const staffs = await staffUtils.all()
  const stores = day.keyword ? [] : await storeUtils.accessStores()
  const { list } = await orderApi.workSchedules(day)
  return workerSchedules(staffs, list)
    .filter(({ staff, items }) => items.length || stores.some(({ id }) => id === staff.storeId))
    .sort((a, b) => b.items.length - a.items.length)
}

/** Each key that is typed asks anew: meanwhile the rows stay, so that the day does not flicker. */
function useDay(query: Day): Loaded<WorkerSchedule[]> {
  const loaded = useLoad({ load: loadDay, query, on: ['orders', 'staff'] })
  const [data, setData] = useState(loaded.data)
  const isNextDay = loaded.state === 'loading' && !loaded.discarded
  if (!isNextDay && loaded.data !== data) setData(loaded.data)
  return isNextDay && data ? { ...loaded, state: 'ready', data } : loaded
}

/** One day of the schedule. */
export function ScheduleContent({ date, keyword }: Day) {
  const loaded = useDay({ date, keyword })
  const [scroller, setScroller] = useState<HTMLElement | null>(null)
  const width = scroller?.clientWidth ?? 0
  return (
    <div className="flex min-h-0 flex-1 flex-col bg-card">
      <ScheduleTimeLine />
      <ReloadableView ref={setScroller} loaded={loaded}>
        {schedules =>
          schedules.length && scroller ? (
            <TimelineGrid>
              <VirtualRows
                rows={schedules}
                keyAt={index => schedules[index]?.staff.unicode ?? index}
              >
                {schedule => (
                  <ScheduleRow
                    {...schedule}
                    width={width}
                    onPressed={() => showScheduleDialog(date, schedule)}
                  />
                )}
              </VirtualRows>
            </TimelineGrid>
          ) : (
            <EmptyView />
          )
        }
      </ReloadableView>
    </div>
  )
}
