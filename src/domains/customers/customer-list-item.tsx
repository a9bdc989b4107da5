import { isWhiteSpaceOrNull, joined } from '#/base/texts'
import { UrgentMark } from '#/domains/people/urgent-mark'
import type { Customer } from '#/models/customers/customer'
import { CheckIcon } from '#/widgets/icons/check-icon'
import ChatText from '~icons/ph/chat-text'
import MapPin from '~icons/ph/map-pin'
import { CustomerStatusBadge } from './customer-status'
import { CustomerTags } from './customer-tags'

interface CustomerListItemProps {
  customer: Customer
  /** Left out where nobody picks several. */
  isPicked?: boolean
  onPressed: () => void
}

/** A customer in a list. It also takes the taps on the margins of its `ListRow`. */
export function CustomerListItem({ customer, isPicked, onPressed }: CustomerListItemProps) {
  const { name, jobNames, reference } = customer
  return (
    <article className="relative flex items-center gap-2.5 px-1">
      {isPicked !== undefined && <CheckIcon isChecked={isPicked} />}
      <div className="flex min-w-0 flex-1 flex-col gap-1">
        <div className="flex items-center gap-2">
          <div className="min-w-0 flex-1 truncate font-medium text-base">
            <UrgentMark urgent={customer.urgent} />
            {joined('/', name, jobNames?.join(','), reference?.name)}
          </div>
          <CustomerStatusBadge status={customer.status} />
        </div>
        <CustomerTags tags={customer.tags} />
        <CustomerFacts customer={customer} />
      </div>
      <button
        type="button"
        aria-label={name}
        aria-pressed={isPicked}
        className="absolute -inset-2 active:bg-hint/10"
        onClick={onPressed}
      />
    </article>
  )
}

/** Who entered the customer, the address and the remark: a line for each. */
export function CustomerFacts({ customer }: { customer: Customer }) {
  const { staffName, address = '暂无', remark = '暂无' } = customer
  return (
    <>
      {!isWhiteSpaceOrNull(staffName) && <p className="truncate text-xs">{staffName} 录入</p>}
      <p className="flex items-center gap-1 text-hint text-xs">
        <MapPin className="size-4 shrink-0" />
        <span className="truncate">{address}</span>
      </p>
      <p className="flex items-center gap-1 text-hint text-xs">
        <ChatText className="size-4 shrink-0" />
        <span className="truncate">{remark}</span>
      </p>
    </>
  )
}
