import { askStandIn } from '#/platform/stand-in'

/**
 * Takes the place of a payment app in a browser. As that app would, it learns from its own server
 * what a trade is for and settles it there; only the local service is such a server, so with any
 * other the payment cannot be started.
 */
export async function payInBrowser(app: string, tradeNo: string) {
  const address = `/service/trades/${encodeURIComponent(tradeNo)}`
  const trade = await fetch(address)
  if (!trade.ok) throw new Error(`${app} knows no such trade`)
  const { subject, amount } = await trade.json()

  const isAccepted = await askStandIn({ app, action: '支付', title: subject, amount })
  if (isAccepted === undefined) return 'cancelled'
  return isAccepted && (await fetch(address, { method: 'POST' })).ok ? 'paid' : 'failed'
}
