import { joined } from '#/base/texts'
import { CustomerFacts } from '#/domains/customers/customer-list-item'
import { CustomerStatusBadge } from '#/domains/customers/customer-status'
import { CustomerTags } from '#/domains/customers/customer-tags'
import { UrgentMark } from '#/domains/people/urgent-mark'
import type { Customer } from '#/models/customers/customer'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { TimeText } from '#/widgets/controls/time-text'
import { Card, CardTap } from '#/widgets/frame/card'

interface CustomerCardProps {
  customer: Customer
  onPressed: () => void
  onCall: () => void
}

export function CustomerCard({ customer, onPressed, onCall }: CustomerCardProps) {
  const { name, reference, jobNames } = customer
  return (
    <Card className="relative flex flex-col gap-1.5 pb-2">
      <CardTap label={name} onPressed={onPressed} />
      <div className="flex items-center gap-2">
        <div className="flex-1 truncate">
          <UrgentMark urgent={customer.urgent} isLarge />
          <span className="mr-2 font-medium text-base">{name}</span>
          {joined(' | ', reference?.name, jobNames?.join(','))}
        </div>
        <CustomerStatusBadge status={customer.status} />
      </div>
      <CustomerFacts customer={customer} />
      <CustomerTags tags={customer.tags} />
      <div className="mt-0.5 flex items-center justify-between border-line border-t pt-2">
        <span className="text-hint text-xs">
          <TimeText time={customer.lastUpdateTime} />
        </span>
        <PrimaryButton size="small" className="text-xs" onPressed={onCall}>
          打电话<span className="sr-only">给{name}</span>
        </PrimaryButton>
      </div>
    </Card>
  )
}
