/**
 * Shows one trade, named by the trade parameter of the page's address, and lets the visitor pay
 * it: GET reads its state, POST pays, and a good answer to either redraws the page.
 */
const address = `/service/trades/${new URLSearchParams(location.search).get('trade')}`
const element = id => document.getElementById(id)

function tell(text) {
  element('outcome').textContent = text
}

/**
 * A refused POST asks again with GET to show the present state.
 */
async function ask(method) {
  const answer = await fetch(address, { method }).catch(() => undefined)
  if (!answer) return tell('网络不可用，请重试')
  if (answer.status === 404) return tell('交易不存在或已关闭')
  // Paid elsewhere meanwhile.
  if (!answer.ok) return ask('GET')
  const { app, subject, amount, paid } = await answer.json()
  element('subject').textContent = `${app}支付 · ${subject}`
  element('amount').textContent = `￥${amount}`
  element('choices').hidden = paid
  tell(paid ? '支付成功，请返回查看订单' : '等待支付')
}

element('pay').onclick = () => ask('POST')
// Cancelling and failing change just the message; the service hears nothing.
element('cancel').onclick = () => tell('支付已取消，订单可以稍后继续支付')
element('fail').onclick = () => tell('支付失败，请重试')
void ask('GET')
