import { CustomerStatus } from '#/models/values/statuses'
import { StatusBadge } from '#/widgets/controls/badges'

const colors = { 0: '#f44336', 3: '#2196f3', 6: '#4caf50', 9: '#ff9800', 99: '#9e9e9e' }

export const customerStatusColor = ({ code }: CustomerStatus) => colors[code]

export function CustomerStatusBadge({
  status = CustomerStatus.awaiting,
}: {
  status?: CustomerStatus
}) {
  return <StatusBadge color={customerStatusColor(status)}>{status.name}</StatusBadge>
}
