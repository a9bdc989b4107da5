import { readable } from '#/base/colors'
import { palette } from '#/base/palette'
import type { ContractStatus } from '#/models/values/statuses'
import { StatusBadge } from '#/widgets/controls/status-badge'

const colors = { 0: palette.grey, 1: palette.blue, 2: palette.red, 3: palette.green }

export const contractStatusColor = (status?: ContractStatus) =>
  status ? colors[status.code] : '#000000'

export function ContractStatusBadge({ status }: { status?: ContractStatus }) {
  return status && <StatusBadge color={contractStatusColor(status)}>{status.name}</StatusBadge>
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
      style={{ color: readable(contractStatusColor(status)) }}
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
