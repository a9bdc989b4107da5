import { withFraction } from '#/base/numbers'
import type { Job } from '#/models/orders/job'
import { same } from '#/models/values/codes'
import { JobUnit } from '#/models/values/reference-values'
import { Tag } from '#/routes/orders/components/tag'
import { hoursText } from '#/routes/orders/work-orders/work-order'
import { Switch } from '#/widgets/controls/switch'
import { MediaPreviewer } from '#/widgets/media/viewing/media-previewer'
import { jobIcon } from './job-icon'
import { JobPrice } from './job-price'

interface JobItemProps {
  job: Job
  onPressed: () => void
  onStatusChanged: (status: boolean) => void
}

/** A row of the catalogue, with the switch that puts its job on sale. */
export function JobItem({ job, onPressed, onStatusChanged }: JobItemProps) {
  return (
    <div className="relative flex items-center gap-2.5 bg-card px-3 py-2.5">
      <MediaPreviewer
        media={jobIcon(job.iconUrl, job.iconThumbUrl)}
        fallback="?"
        className="z-1 size-12.5 rounded-full"
      />
      <button
        type="button"
        className="flex min-w-0 flex-1 flex-col gap-1 text-left before:absolute before:inset-0 active:before:bg-hint/10"
        onClick={onPressed}
      >
        <span className="flex flex-wrap items-center gap-x-1.25">
          <span className="text-base">{job.name}</span>
          <Tag>{job.type?.name.slice(0, 2)}</Tag>
          <Tag tone="blue">{durationText(job)}</Tag>
        </span>
        <JobPrice job={job} />
      </button>
      <label className="flex">
        <span className="sr-only">{job.name}</span>
        <Switch checked={job.status ?? false} onChange={onStatusChanged} />
      </label>
    </div>
  )
}

function durationText({ unit, duration = 0 }: Job) {
  if (same(unit, JobUnit.hour) || duration <= 0) return undefined
  return duration < 1 ? `${withFraction(Math.round(duration * 60))}分钟` : hoursText(duration)
}
