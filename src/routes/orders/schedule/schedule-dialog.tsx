import { format, formatHm } from '#/base/dates/dates'
import { human } from '#/base/dates/relative-dates'
import { push, pushDialog } from '#/common/navigation/navigator'
import type { WorkerScheduleItem } from '#/models/api/order/schedule-content'
import type { WorkerSchedule } from '#/models/orders/work-schedule'
import { Tag } from '#/routes/orders/components/tag'
import { TitledDialog } from '#/routes/orders/components/titled-dialog'
import { TimeText } from '#/widgets/controls/time-text'
import { EmptyView } from '#/widgets/frame/load-view'
import Alarm from '~icons/ph/alarm'
import CaretRight from '~icons/ph/caret-right'
import { lengthText } from './visit-texts'

/** Lists one worker's visits of a day, with all that the timeline has no room for. */
export function showScheduleDialog(date: Date, { staff, items }: WorkerSchedule) {
  return pushDialog(
    <TitledDialog title={`${staff.name ?? '--'}(${format(date, 'MM月dd日 EEEE')})工作安排:`}>
      {items.map((item, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a visit may have no number
        <VisitEntry key={place} item={item} />
      ))}
      {!items.length && <EmptyView />}
    </TitledDialog>,
  )
}

function VisitEntry({ item }: { item: WorkerScheduleItem }) {
  const { startTime, serviceNo = '' } = item
  const hasDetails = serviceNo.trim() !== ''
  return (
    <button
      type="button"
      disabled={!hasDetails}
      className="flex shrink-0 items-center gap-2 border-line border-b p-2.5 text-left leading-6 enabled:active:bg-hint/10"
      onClick={() => push('/orders/appointments/details', { serviceNo })}
    >
      <i className="size-2 shrink-0 rounded-full bg-warning" />
      <span className="flex max-w-2/5 shrink-0 flex-col">
        <span>
          <TimeText
            time={startTime}
            format={time => (time ? `${human(time)} ${formatHm(time)}` : '--')}
          />
        </span>
        <span className="truncate text-hint">{item.contactName ?? '--'}</span>
      </span>
      <span className="flex min-w-0 flex-1 flex-col">
        <span className="flex flex-wrap items-center gap-x-1 font-medium">
          {item.jobName ?? '--'}
          <Tag>{lengthText(item.hours)}</Tag>
        </span>
        <span className="truncate text-hint">{item.address ?? '--'}</span>
      </span>
      {hasDetails ? (
        <CaretRight className="size-4 shrink-0 text-hint" />
      ) : (
        <Alarm className="size-4 shrink-0 text-warning" />
      )}
    </button>
  )
}
