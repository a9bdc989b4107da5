import { palette } from '#/base/palette'
import { CustomerStatus } from '#/models/values/statuses'
import { StatusBadge } from '#/widgets/controls/status-badge'

const colors = {
  0: palette.red,
  3: palette.blue,
  6: palette.green,
  9: palette.orange,
  99: palette.grey,
}

export const customerStatusColor = ({ code }: CustomerStatus) => colors[code]

export function CustomerStatusBadge({
  status = CustomerStatus.awaiting,
}: {
  status?: CustomerStatus
}) {
  return <StatusBadge color={customerStatusColor(status)}>{status.name}</StatusBadge>
}
