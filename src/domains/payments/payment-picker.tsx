import type { ReactNode } from 'react'
import { pushPopup } from '#/common/navigation/navigator'
import { Payment } from '#/models/money/payment'
import { LogoPanel } from '#/widgets/share/logo-panel'
import Alipay from '~icons/simple-icons/alipay'
import WeChat from '~icons/simple-icons/wechat'

const cells = [
  {
    payment: Payment.wechat,
    caption: '微信支付',
    logo: <WeChat className="size-8 text-[#07c160]" />,
  },
  {
    payment: Payment.alipay,
    caption: '支付宝',
    logo: <Alipay className="size-8 text-[#1677ff]" />,
  },
]

/** Asks how to pay. The title may sum up what is paid for. */
export function showPaymentPicker(title?: ReactNode, offered: readonly Payment[] = Payment.values) {
  return pushPopup<Payment>(close => (
    <LogoPanel
      label="支付方式"
      title={title}
      cells={cells
        .filter(({ payment }) => offered.includes(payment))
        .map(({ payment, ...cell }) => ({ ...cell, onPressed: () => close(payment) }))}
    />
  ))
}
