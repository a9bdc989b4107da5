import { setTimeout } from 'node:timers/promises'
import { signIn } from './browser.mjs'

const office = '13800000001'
const cleaners = '13800000004'

const button = name => page => page.getByRole('button', { name, exact: true }).last()
const inBar = name => page => page.getByRole('navigation').last().getByRole('button', { name })
const tab = name => page => page.getByRole('tab', { name }).last()
const field = name => page => page.getByRole('textbox', { name, exact: true }).last()
const feature = name => [button('全部功能'), button(name)]
const inFront = page => page.locator('.layer:not([data-covered])').last()
const firstRow = page => inFront(page).locator('[data-index="0"]:not([inert] *)')
const saleOrder = page =>
  inFront(page)
    .getByRole('button', { name: /^购买时间/ })
    .first()
const openFirst = page => firstRow(page).getByRole('button').first()

/**
 * The screens that are opened most: the way from home, what the user looks for there, and how many
 * answers that takes.
 */
const screens = [
  { name: 'customers', way: [inBar('客户')], content: firstRow, needed: 1 },
  { name: 'a customer', way: [inBar('客户'), openFirst], content: button('打电话'), needed: 1 },
  {
    name: 'a resume',
    way: [inBar('阿姨'), openFirst],
    content: page => page.frameLocator('iframe').getByRole('article').first(),
    needed: 0,
  },
  {
    name: 'the auntie editor',
    way: [inBar('阿姨'), openFirst, button('编辑')],
    content: field('姓名'),
    // Her record, and the areas for where she was born, which are stored from then on.
    needed: 3,
  },
  { name: 'contracts', way: feature('合同管理'), content: firstRow, needed: 1 },
  {
    name: 'a contract',
    way: [...feature('合同管理'), openFirst],
    content: button('修改合同'),
    needed: 1,
  },
  { name: 'the ledger', way: feature('门店流水'), content: firstRow, needed: 1 },
  {
    name: 'sale orders',
    mobile: cleaners,
    way: [inBar('订单'), tab('项目订单')],
    content: saleOrder,
    needed: 1,
  },
  {
    name: 'a sale order',
    mobile: cleaners,
    way: [inBar('订单'), tab('项目订单'), saleOrder],
    content: page => inFront(page).getByRole('button', { name: '拨打电话' }),
    needed: 1,
  },
]

/** How many answers the user waits for after a tap, right after the sign-in and on a slow line. */
export async function measureWaiting(phone, address) {
  const rows = []
  for (const { name, mobile = office, way, content, needed } of screens) {
    const page = await phone.newPage()
    const line = { delay: 200 }
    await page.route(api, async route => {
      await setTimeout(line.delay)
      await route.continue()
    })
    await signIn(page, address, mobile)
    for (const step of way.slice(0, -1)) await step(page).tap()
    const value = await answersUntil(content(page), way.at(-1)(page), needed, line)
    await page.context().close()
    rows.push({ what: `answers between the tap and ${name}`, value, limit: needed })
  }
  return rows
}

const api = '**/api/v1/**'

/**
 * Lets as many answers through as the content needs, in the order in which they were asked for, and
 * more only as long as it is not there.
 */
async function answersUntil(content, link, needed, line) {
  const page = link.page()
  const asked = []
  const isThere = timeout =>
    content.waitFor({ timeout }).then(
      () => true,
      () => false,
    )
  await page.route(`${api}?tapped`, route => asked.push(route))
  await link.tap({ trial: true })
  await link.evaluate(markRequests)
  // One that is on its way cannot be called back: it takes until the next screen has asked.
  line.delay = 1000
  await page.waitForRequest(api, { timeout: 500 }).catch(() => {})
  await link.tap()
  let answers = 0
  while (!(await isThere(answers < needed ? line.delay : 3000))) {
    const next = asked.shift()
    if (!next) continue
    answers++
    await next.continue({ url: next.request().url().replace('?tapped', '') })
  }
  return answers
}

/** Those from the tap on. */
function markRequests() {
  const { open } = XMLHttpRequest.prototype
  const mark = () => {
    XMLHttpRequest.prototype.open = function (method, address) {
      open.call(this, method, `${address}?tapped`)
    }
  }
  addEventListener('click', mark, { capture: true, once: true })
}
