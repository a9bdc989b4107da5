import { evaluateApi } from '#/api/evaluate-api'
import { orderApi } from '#/api/order-api'
import { parseWhole } from '#/base/parse-number'
import { push } from '#/common/navigation/navigator'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

const openCustomer = (unicode: string) => push('/customers/deails', { unicode })
const openAuntie = (unicode: string) => push('/aunties/resume', { unicode })

async function openOrder(orderNo: string) {
  const order = await runWithOverlay('加载中...', orderApi.getOrderId({ orderNo }))
  if (order?.orderId) await push('/orders/details', { id: order.orderId })
}

async function openCommentedAuntie(comment: string) {
  const commentId = parseWhole(comment)
  if (commentId === undefined) return
  const auntie = await runWithOverlay('加载中...', evaluateApi.getCommentAuntie({ commentId }))
  if (auntie?.unicode) await openAuntie(auntie.unicode)
}

/** Opens what a notice is about, by the notice's type. Those of other types are only read. */
export const relations = new Map<number, (id: string) => Promise<unknown>>([
  [11, openCustomer],
  [12, openAuntie],
  [13, openOrder],
  [14, openCommentedAuntie],
  [15, openAuntie],
  [16, openCustomer],
  [17, openCustomer],
])
