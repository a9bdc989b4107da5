import type { ReactNode } from 'react'
import { OrderHeading } from '#/domains/purchases/order-heading'
import type { OrderListItem } from '#/models/api/certificate/order-content'

interface CertificateHeadingProps {
  order: OrderListItem
  /** Stands above the certificate. */
  children?: ReactNode
}

/** Which certificate an order is for, and whether it has been paid. */
export function CertificateHeading({ order, children }: CertificateHeadingProps) {
  const { organizationName, certificateName, levelName, paid } = order
  return (
    <OrderHeading state={paid ? '已支付' : '待支付'} isDone={paid}>
      {children}
      {organizationName}：
      <span className="inline-block">
        {certificateName}({levelName})
      </span>
    </OrderHeading>
  )
}
