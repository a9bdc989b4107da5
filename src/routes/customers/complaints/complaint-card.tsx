import { moment2 } from '#/base/dates/relative-dates'
import { joined } from '#/base/texts'
import { useClock } from '#/common/clock/use-clock'
import type { Complaint } from '#/models/api/customer/complaint-content'
import { ComplaintStatus } from '#/models/values/statuses'
import { Card } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'

interface ComplaintCardProps {
  complaint: Complaint
  onPressed?: () => void
}

/** What a customer complains of, and what has been done about it. */
export function ComplaintCard({ complaint, onPressed }: ComplaintCardProps) {
  const { contractCode, processStatus } = complaint
  const createdAt = useClock(() => moment2(complaint.createTime))
  const processedAt = useClock(() => moment2(complaint.processTime))
  const isClosed = processStatus === ComplaintStatus.processed
  return (
    <Card onPressed={onPressed}>
      {contractCode && <ValueRow label="合同编号：">{contractCode}</ValueRow>}
      <span className="flex gap-1 py-0.5 font-medium">
        <span className="flex-2 truncate">客户：{complaint.customerName}</span>
        <span className="flex-2 truncate">阿姨：{complaint.auntieName}</span>
        <span
          className={`flex-1 whitespace-nowrap text-right ${isClosed ? 'text-success' : 'text-danger'}`}
        >
          {processStatus?.name}
        </span>
      </span>
      <ValueRow label="投诉时间：">{joined(' ', createdAt, complaint.staffName)}</ValueRow>
      <ValueRow label="投诉原因：">{complaint.typeName}</ValueRow>
      <ValueRow label="客户备注：">{complaint.remark}</ValueRow>
      <span className="mt-2 block border-line border-t pt-2">
        <ValueRow label="最新处理进展：">
          <span className="flex flex-wrap items-baseline justify-between gap-x-2">
            {complaint.processRemark || '暂无'}
            <span className="ml-auto text-hint text-xs">
              {joined(' ', complaint.processStaffName, processedAt)}
            </span>
          </span>
        </ValueRow>
      </span>
    </Card>
  )
}
