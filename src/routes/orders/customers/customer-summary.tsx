import { useCustomerPhone } from '#/domains/people/call-masked-phone'
import type { OrderCustomer } from '#/models/api/customer/for-order-content'
import { NetworkPicture } from '#/widgets/media/network-picture'
import User from '~icons/ph/user-fill'

export function CustomerAvatar({ address, className }: { address?: string; className: string }) {
  return (
    <NetworkPicture
      address={address}
      className={`rounded-lg ${className}`}
      fallback={<User className="size-8 opacity-50" />}
    />
  )
}

/** Picture, name, number and address: by these a customer is found in a list. */
export function CustomerSummary({ customer }: { customer: OrderCustomer }) {
  const { avatar, name, address = '暂无地址' } = customer
  const phone = useCustomerPhone(customer)
  return (
    <span className="flex w-full gap-3">
      <CustomerAvatar address={avatar} className="size-16.25" />
      <span className="flex min-w-0 flex-1 flex-col justify-between leading-5">
        <span className="truncate font-semibold text-base">{name}</span>
        <span className="truncate">{phone}</span>
        <span className="min-h-5 truncate text-hint">{address}</span>
      </span>
    </span>
  )
}
