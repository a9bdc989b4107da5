import type { ReactNode } from 'react'
import { format } from '#/base/dates/dates'
import { palette } from '#/base/palette'
import { withAside } from '#/base/texts'
import { push } from '#/common/navigation/navigator'
import { featureIcons } from '#/domains/shell/feature-icons'
import type { Interview } from '#/models/api/interview/interview-content'
import { IconButton } from '#/widgets/controls/icon-button'
import { StatusBadge } from '#/widgets/controls/status-badge'
import { TimeText } from '#/widgets/controls/time-text'
import { Card, CardTap } from '#/widgets/frame/card'
import type { IconComponent } from '#/widgets/icons/icon-component'
import FileText from '~icons/ph/file-text-duotone'
import MapPin from '~icons/ph/map-pin-duotone'
import { hasEnded, setInterviewStatus } from './set-interview-status'

const statusColors = {
  0: palette.blue,
  3: palette.orange,
  6: palette.deepPurple,
  9: palette.grey,
  99: palette.red,
  100: palette.green,
}

interface InterviewCardProps {
  interview: Interview
  /** Leads to the video room, and lets the status be changed until the interview has ended. */
  hasActions: boolean
}

export function InterviewCard({ interview, hasActions }: InterviewCardProps) {
  const { auntieName = '--', time, status, staffName, createTime } = interview
  return (
    <Card className="relative flex flex-col gap-1.5">
      {hasActions && !hasEnded(status) && (
        <CardTap
          label={`修改${auntieName}的面试状态`}
          onPressed={() => setInterviewStatus(interview)}
        />
      )}
      <div className="flex items-center gap-2 pb-1">
        <h3 className="min-w-0 flex-1 font-medium text-base">
          {auntieName}:{' '}
          <span className="whitespace-nowrap">{format(time, 'yyyy-MM-dd HH:mm') ?? '--'}</span>
        </h3>
        {status && <StatusBadge color={statusColors[status.code]}>{status.name}</StatusBadge>}
      </div>
      <div className="flex items-center gap-2">
        <div className="flex min-w-0 flex-1 flex-col gap-1.5">
          <Line icon={featureIcons.customers}>
            {withAside(interview.customerName, interview.jobName)}
          </Line>
          <Line icon={MapPin}>{interview.typeName}</Line>
        </div>
        {hasActions && (
          <IconButton
            label="视频面试"
            className="bg-accent/12 text-accent"
            onPressed={() => push('/interviews/room')}
          >
            <featureIcons.videoInterview className="size-6" />
          </IconButton>
        )}
      </div>
      <div className="flex flex-wrap items-center gap-x-2">
        {interview.comment && <Line icon={FileText}>{interview.comment}</Line>}
        <span className="ml-auto text-hint text-xs">
          {staffName} <TimeText time={createTime} />
        </span>
      </div>
    </Card>
  )
}

function Line({ icon: Icon, children }: { icon: IconComponent; children: ReactNode }) {
  return (
    <div className="flex gap-2">
      <Icon className="size-5.5 shrink-0 rounded-full border border-line p-0.75 text-hint" />
      <div className="min-w-0 flex-1 self-center">{children}</div>
    </div>
  )
}
