import { readable } from '#/base/colours'
import type { ContractStatus } from '#/models/values/statuses'
import { StatusBadge } from '#/widgets/controls/badges'

const colours = ['#9e9e9e', '#2196f3', '#f44336', '#4caf50']

export const contractColour = (status?: ContractStatus) => colours[status?.code ?? -1] ?? '#000000'

export function ContractStatusBadge({ status }: { status?: ContractStatus }) {
  return status && <StatusBadge color={contractColour(status)}>{status.name}</StatusBadge>
}

const slant = 315
/** Five above the name, and five below it. */
const starAngles = [0, 180].flatMap(side => [-48, -24, 0, 24, 48].map(angle => side + angle))
const star = 'M0-20l.7 2h2.2l-1.8 1.4.7 2.1L0-15.8l-1.8 1.3.7-2.1-1.8-1.4h2.2z'

/** The status as if it had been stamped onto the paper. */
export function ContractStamp({ status }: { status?: ContractStatus }) {
  if (!status) return null
  return (
    <svg
      role="img"
      aria-label={status.name}
      viewBox="-26 -26 52 52"
      className="size-13 shrink-0"
      style={{ color: readable(contractColour(status)) }}
    >
      <g fill="none" stroke="currentColor">
        <circle r={25} strokeWidth={2} />
        <circle r={22} />
      </g>
      <g fill="currentColor" transform={`rotate(${slant})`}>
        <text fontSize={12} textAnchor="middle" dominantBaseline="central">
          {status.name}
        </text>
        {starAngles.map(angle => (
          <path key={angle} d={star} transform={`rotate(${angle})`} />
        ))}
      </g>
    </svg>
  )
}
