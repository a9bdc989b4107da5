import type { Basic } from '#/models/values/value-class'
import { HorizontalBar } from '#/widgets/controls/horizontal-bar'

export type StatusCounts<Status> = readonly { status: Status; count?: number }[]

/** How many have that status; without one, how many there are. */
export function countOf<Status>(counts: StatusCounts<Status>, wanted: Status | undefined) {
  return counts
    .filter(({ status }) => !wanted || status === wanted)
    .reduce((sum, { count = 0 }) => sum + count, 0)
}

interface OrderStatusBarProps<Status> {
  statuses: readonly Status[]
  /** None until the first answer is there. */
  counts?: StatusCounts<Status>
  /** None for all. */
  status?: Status
  onChanged: (status: Status | undefined) => void
}

/** Filters orders by their status, and says how many there are of each. */
export function OrderStatusBar<Status extends Basic>({
  statuses,
  counts = [],
  status,
  onChanged,
}: OrderStatusBarProps<Status>) {
  function label(choice: Status | undefined) {
    const name = choice?.name ?? '全部状态'
    const count = countOf(counts, choice)
    // Five in a row leave no room for the count beside the name.
    return count > 0 ? `${name}\n(${count})` : name
  }

  return (
    <div className="shrink-0 bg-card px-2.5 py-1.25">
      <HorizontalBar
        label="状态"
        choices={[undefined, ...statuses]}
        choice={status}
        choiceFormat={label}
        onChoiceChanged={onChanged}
      />
    </div>
  )
}
