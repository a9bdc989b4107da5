import { toStringAsGood } from '#/base/numbers'
import type { ValueController } from '#/base/state/value-controller'
import { showToast } from '#/common/navigation/toast'
import type { Job } from '#/models/orders/job'
import { same } from '#/models/values/codes'
import type { SaleOrderDetails } from '#/routes/orders/sale-orders/sale-order-details'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'

interface PartTileProps {
  parts: SaleOrderDetails['jobs']
  controller: ValueController<Job>
}

/** The row for which part of a package is served, of those that are not used up. */
export function PartTile({ parts, controller }: PartTileProps) {
  function leftOf(job: Job) {
    const part = parts.find(part => same(part.job, job))
    return part ? Math.max(part.quantity - part.usedQuantity, 0) : 0
  }

  return (
    <ChoiceSingleTile
      label="服务项目"
      hintText="请选择服务项目"
      pickerType="keyedlist"
      choices={parts.map(({ job }) => job)}
      controller={controller}
      choiceBuilder={job => (
        <span className={`flex w-full justify-between gap-2 ${leftOf(job) ? '' : 'opacity-50'}`}>
          <span className="truncate">{job.name}</span>
          <span className="shrink-0">
            剩余{toStringAsGood(leftOf(job), 1)}
            {job.unit?.name}
          </span>
        </span>
      )}
      onInquireItemAvailable={job => {
        if (!leftOf(job)) showToast(`${job.name}已用完`)
        return leftOf(job) > 0
      }}
    />
  )
}
