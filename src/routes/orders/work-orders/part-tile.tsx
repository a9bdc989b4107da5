import { toStringAsGood } from '#/base/numbers'
import type { ValueController } from '#/base/state/value-controller'
import { showToast } from '#/common/navigation/toast'
import type { Job } from '#/models/orders/job'
import { loadPurchase } from '#/routes/orders/sale-orders/sale-order-details'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'

/** What a package has of one job. */
export interface Part extends Job {
  /** How much is not used up yet. */
  readonly left?: number
}

interface PartTileProps {
  /** The sale order that bought the package. */
  orderId: string
  controller: ValueController<Part>
}

/** The row for which part of a package is served, of those that are not used up. */
export function PartTile({ orderId, controller }: PartTileProps) {
  return (
    <ChoiceSingleTile
      label="服务项目"
      hintText="请选择服务项目"
      pickerType="keyedlist"
      // Asked for each time: after a lost answer, what is left tells whether the visit was booked.
      choices={() => loadParts(orderId)}
      controller={controller}
      choiceBuilder={({ name, unit, left }) => (
        <span className={`flex w-full justify-between gap-2 ${left ? '' : 'opacity-50'}`}>
          <span className="truncate">{name}</span>
          <span className="shrink-0">
            剩余{toStringAsGood(left, 1)}
            {unit?.name}
          </span>
        </span>
      )}
      onInquireItemAvailable={({ name, left }) => {
        if (!left) showToast(`${name}已用完`)
        return !!left
      }}
    />
  )
}

async function loadParts(orderId: string): Promise<Part[]> {
  const { jobs } = await loadPurchase(orderId)
  return jobs.map(({ job, quantity, usedQuantity }) => ({
    ...job,
    left: Math.max(quantity - usedQuantity, 0),
  }))
}
