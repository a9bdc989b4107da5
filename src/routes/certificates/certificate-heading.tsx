import type { ReactNode } from 'react'
import { OrderHeading } from '#/domains/purchases/order-heading'
import type { OrderListItem } from '#/models/api/certificate/order-content'

/** Which certificate an order is for, below what it is given, and whether it has been paid. */
export function CertificateHeading({
  order,
  children,
}: {
  order: OrderListItem
  children?: ReactNode
}) {
  const { officename, certname, levelname, paid } = order
  return (
    <OrderHeading state={paid ? '已支付' : '待支付'} isDone={paid}>
      {children}
      {officename}：
      <span className="inline-block">
        {certname}({levelname})
      </span>
    </OrderHeading>
  )
}
