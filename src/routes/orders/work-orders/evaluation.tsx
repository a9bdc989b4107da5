import { orderApi } from '#/api/order-api'
import { format } from '#/base/dates/dates'
import { withFraction } from '#/base/numbers'
import { pushPage } from '#/common/navigation/navigator'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { shareUrl } from '#/widgets/share/common-share-route'
import { WebPageRoute } from '#/widgets/web/web-page-route'
import type { WorkOrderDetails } from './work-order'

/** Offers to send the customer the page on which the visit is rated. */
export async function inviteToEvaluate(order: WorkOrderDetails) {
  const url = await evaluateUrl(order)
  if (!url) return
  const { quantity, jobUnit, jobName = '' } = order
  const time = format(order.serviceTime, 'MM-dd HH:mm') ?? '--'
  const amount = quantity === undefined ? '' : withFraction(quantity) + (jobUnit?.name ?? '')
  await shareUrl({
    actions: ['session', 'sms'],
    smsContent: `您${time}的${amount}${jobName}服务已完成，邀请对我们的服务进行评价，评价不对服务人员展示，请您放心，请点击${url}`,
    wxUrl: url,
    wxTitle: '邀请评价',
    wxDescription: '为了给您提供理优质的服务，请您对我们的服务评价一下吧，该评价服务人员不可见。',
    wxUrlImage: profileNotifier.company?.logoImage,
  })
}

/** Once the visit is rated, the same page shows how. */
export async function viewEvaluation(order: WorkOrderDetails) {
  const url = await evaluateUrl(order)
  if (url) await pushPage(<WebPageRoute pageUrl={url} pageTitle="服务评价" />)
}

async function evaluateUrl({ serviceNo }: WorkOrderDetails) {
  return (await runWithOverlay('加载中...', orderApi.createEvaluateUrl({ serviceNo })))?.url
}
