import type { CustomerDetails } from '#/routes/customers/load-customer'
import { shareText } from '#/widgets/share/common-share-route'

/** Passes on what the customer looks for, to find an auntie for it. */
export function shareCustomer({ shareContent = '' }: CustomerDetails) {
  return shareText({
    actions: ['session', 'timeline', 'clipboard'],
    text: shareContent,
    title: '分享时将自动隐藏客户姓名，地址门牌号，客户联系电话等敏感信息',
  })
}
