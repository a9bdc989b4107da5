import { rangeText } from '#/base/dates/date-range'
import { format } from '#/base/dates/dates'
import { moment2 } from '#/base/dates/relative-dates'
import { push, pushPage } from '#/common/navigation/navigator'
import type { AuntieScheduleListItem } from '#/models/api/contract/auntie-schedule-content'
import type { Auntie } from '#/models/aunties/auntie'
import { TimeText } from '#/widgets/controls/time-text'
import { ValueRow } from '#/widgets/frame/value-row'
import { ExtraScheduleForm } from './extra-schedule-form'

interface ScheduleRowProps {
  auntie: Auntie
  schedule: AuntieScheduleListItem
}

/** Leads to its contract, or to its form if it is an outside schedule. */
export function ScheduleRow({ auntie, schedule }: ScheduleRowProps) {
  const { start, end, contractUnicode } = schedule
  const isExtra = schedule.type === 1
  const [firstMonth, lastMonth] = [start, end].map(date => format(date, 'MM月'))

  function open() {
    if (isExtra) void pushPage(<ExtraScheduleForm auntie={auntie} schedule={schedule} />)
    else if (contractUnicode) void push('/contracts/details', { unicode: contractUnicode })
  }

  return (
    <button type="button" className="block w-full p-3 text-left active:bg-hint/10" onClick={open}>
      <ValueRow label="上下户时间: ">
        <span className="break-keep">{rangeText({ start, end })}</span>
      </ValueRow>
      <span className="flex flex-wrap gap-x-4">
        <ValueRow label="类型: ">{schedule.jobName || '无'}</ValueRow>
        <ValueRow label="服务客户: ">{schedule.customerName || '无'}</ValueRow>
      </span>
      <span className="mt-1.5 flex flex-wrap items-center gap-1 text-hint text-xs">
        {firstMonth && <span className={chip}>{firstMonth}</span>}
        {lastMonth && lastMonth !== firstMonth && (
          <>
            -<span className={chip}>{lastMonth}</span>
          </>
        )}
        <span className={`ml-1 ${isExtra ? 'text-warning' : 'text-accent'}`}>
          {isExtra ? '外部档期' : '合同'}
        </span>
        <span className="ml-auto">
          <TimeText
            time={schedule.createTime}
            format={time => moment2(time, { ymd: 'yyyy年MM月dd日' })}
          />{' '}
          {schedule.trueName}
        </span>
      </span>
    </button>
  )
}

const chip = 'rounded bg-hint/15 px-1.5 py-0.5 text-body tabular-nums'
