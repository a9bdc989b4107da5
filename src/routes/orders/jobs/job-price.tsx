import { toStringAsGood } from '#/base/numbers'
import type { Job } from '#/models/orders/job'
import { JobType } from '#/models/values/job-type'
import Yuan from '~icons/ph/currency-jpy'
import FileText from '~icons/ph/file-text'

/** What a job costs; of one without a price, what is said about it. */
export function JobPrice({ job }: { job: Job }) {
  const price = priceText(job)
  const Icon = price ? Yuan : FileText
  return (
    <span className="flex min-w-0 max-w-full items-center gap-1.25 text-hint">
      <Icon className="size-3.5 shrink-0" />
      <span className={price ? '' : 'truncate'}>{price ?? (job.remark || '无')}</span>
    </span>
  )
}

function priceText({ type, price = 0, unit }: Job) {
  if (price <= 0) return undefined
  const yuan = `${toStringAsGood(price, 2)}元`
  if (type === JobType.times) return `${yuan}/1${unit?.name ?? ''}`
  return type === JobType.suite ? yuan : undefined
}
