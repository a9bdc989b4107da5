import { IconButton } from '#/widgets/controls/icon-button'
import { Spinner } from '#/widgets/controls/spinner'
import CheckCircle from '~icons/ph/check-circle-fill'
import MagnifyingGlass from '~icons/ph/magnifying-glass'
import Warning from '~icons/ph/warning-fill'

export type CheckState = 'unknown' | 'querying' | 'passed' | 'warning'

interface CheckIndicatorProps {
  /** What is checked, to be read out: "实名核验". */
  label: string
  /** The same for what it warns of. */
  warning: string
  state: CheckState
  onQuery: () => void
  onWarningPressed: () => void
}

/** At the end of a row: what the service says of its value, or the way to ask. */
export function CheckIndicator({
  label,
  warning,
  state,
  onQuery,
  onWarningPressed,
}: CheckIndicatorProps) {
  switch (state) {
    case 'unknown':
      return (
        <IconButton label={label} className="text-accent" onPressed={onQuery}>
          <MagnifyingGlass className="size-5.5" />
        </IconButton>
      )
    case 'querying':
      return <Spinner className="size-4" />
    case 'passed':
      return (
        <span role="img" aria-label={`${label}通过`}>
          <CheckCircle className="size-5.5 text-success" />
        </span>
      )
    case 'warning':
      return (
        <IconButton label={warning} className="text-warning" onPressed={onWarningPressed}>
          <Warning className="size-5.5" />
        </IconButton>
      )
  }
}
