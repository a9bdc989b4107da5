import type { Page } from '@playwright/test'
import { expect, holdBack, openFeature, requestsTo, test, toast } from '../support/app'
import { busy, cleaner, lost, moveToNewStore, stayAway } from '../support/common'
import { field, fieldWith, tab, topButton } from '../support/find'
import { feature, take } from '../support/way'

const rows = (page: Page) => page.getByRole('article')

async function openPay(page: Page) {
  await openFeature(page, '收付款')
  await expect(fieldWith(page, '收款金额')).toHaveValue('1')
}

async function goOnToLedger(page: Page) {
  await page.goBack()
  await topButton(page, '门店流水').tap()
}

test('a receipt under a new subject and a sundry payment are in the ledger to the cent', async ({
  page,
  service,
}) => {
  await openPay(page)
  const subjects = requestsTo(page, 'finance/typeadd')
  const bookings = requestsTo(page, 'finance/pay')
  await topButton(page, '收 款').tap()
  await expect(toast(page)).toHaveText('请选择阿姨或者输入阿姨手机号码')

  await topButton(page, '添加').tap()
  await page.getByPlaceholder('请输入自定义类型名称').fill('工服押金')
  await topButton(page, '确认').tap()
  await fieldWith(page, '收款金额').fill('19.99')
  await fieldWith(page, '手机号码').fill('13912345678')
  const receive = async () => {
    await topButton(page, '收 款').tap()
    await page
      .getByRole('alertdialog', { name: '确定对“13912345678”进行收款吗？' })
      .getByText('确定', { exact: true })
      .tap()
  }
  await service.next({ path: 'finance/typeadd', ...busy })
  await receive()
  await expect(toast(page)).toHaveText('系统繁忙')
  await service.next({ path: 'finance/typeadd', ...lost })
  await receive()
  await expect(toast(page)).toHaveText('没有收到结果, 可能已经成功, 请先核对再重试!')
  const collection = page.getByRole('alertdialog', { name: '向阿姨收取工服押金' })
  const repetition = page.getByRole('alertdialog', { name: '确认再次提交?' })
  await receive()
  await collection.getByText('取消').tap()
  await receive()
  await topButton(page, '确认收款成功').tap()
  await expect(toast(page)).toHaveText('收款成功')
  expect(subjects).toHaveLength(2)
  // Nobody is to collect the same again before that question, also after a "yes" that came to nothing.
  await receive()
  await repetition.getByText('确认', { exact: true }).tap()
  await collection.getByText('取消').tap()
  await receive()
  await repetition.getByText('取消').tap()

  await topButton(page, '付款').tap()
  await expect(topButton(page, '工服押金')).toBeHidden()
  await topButton(page, '杂项').tap()
  await fieldWith(page, '付款金额').fill('0.29')
  await topButton(page, '付 款').evaluate((pay: HTMLElement) => [pay.click(), pay.click()])
  await expect(toast(page)).toHaveText('付款成功')
  await topButton(page, '付 款').tap()
  await repetition.getByText('取消').tap()
  expect(bookings.slice(1)).toEqual([
    { typecode: '1000', accountcode: 'A1001', totalmoney: 0.29, inout: 2, type: 9 },
  ])

  await goOnToLedger(page)
  await expect(rows(page).nth(0)).toContainText('周雅琴支出杂项费用(平台收款码账户)-0.29账户结余')
  await expect(rows(page).nth(1)).toContainText(
    '向阿姨(13912345678)收取工服押金(平台收款码账户)+19.99账户结余',
  )
})

test('a subject that a colleague has made meanwhile is not made again', async ({
  page,
  service,
}) => {
  await openPay(page)
  const subjects = requestsTo(page, 'finance/typeadd')
  await service.call('finance/typeadd', { typename: '春节补贴', inout: 1, type: 1 })
  await topButton(page, '添加').tap()
  await page.getByPlaceholder('请输入自定义类型名称').fill('春节补贴')
  await topButton(page, '确认').tap()
  await fieldWith(page, '手机号码').fill('13912345678')
  await take(page, '收 款', '确定')
  await expect(page.getByRole('alertdialog', { name: '向阿姨收取春节补贴' })).toBeVisible()
  expect(subjects).toEqual([])
})

test('money is booked on the account whose code the customer was shown', async ({
  page,
  service,
}) => {
  const bookings = requestsTo(page, 'finance/pay')
  await page.clock.install()
  await openPay(page)
  await fieldWith(page, '手机号码').fill('13912345678')
  await take(page, /^收款账户/, '微信收款码', '收 款', '确定')
  await expect(topButton(page, '把收款码分享到微信')).toBeVisible()
  const { list } = await service.call('finance/accountlist', {}, 'U1001')
  const shown = list.find(({ accountname = '' }) => accountname === '微信收款码')
  await service.call('finance/accountsave', { ...shown, status: 0 }, 'U1001')
  const accounts = page.waitForResponse('**/finance/accountliststore')
  await stayAway(page, 10)
  await accounts
  await take(page, '确认收款成功')
  await expect(toast(page)).toHaveText('该账户在本门店不可用')
  expect(bookings).toMatchObject([{ accountcode: shown.accountcode }])
})

test('a payment whose answer comes too late is not sent again, and the ledger has it once', async ({
  page,
  service,
}) => {
  await openPay(page)
  await topButton(page, '付款').tap()
  await topButton(page, '客户').tap()
  // The number of somebody else, who has just paid.
  await fieldWith(page, '手机号码').fill('13912345678')
  await topButton(page, /请选择客户/).tap()
  await rows(page).first().tap()
  await expect(fieldWith(page, '手机号码')).toHaveValue('')
  await fieldWith(page, '付款说明').fill('迟到的')
  await service.next({ path: 'finance/pay', delay: 16_000 })
  await topButton(page, '付 款').tap()
  await expect(toast(page)).toHaveText('没有收到结果, 可能已经成功, 请先核对再重试!', {
    timeout: 20_000,
  })
  await expect(fieldWith(page, '付款说明')).toHaveValue('迟到的')
  await topButton(page, '付 款').tap()
  await page.getByRole('alertdialog', { name: '上次提交可能已经成功' }).getByText('取消').tap()

  // The service books it only as it answers.
  const newest = async () =>
    JSON.stringify(await service.call('finance/paylist', { limit: 1 }, 'U1001'))
  await expect.poll(newest).toContain('迟到的')
  await goOnToLedger(page)
  await expect(rows(page).filter({ hasText: '备注：(迟到的)' })).toHaveCount(1)
})

test('a new account can be paid into in the store that it is for', async ({ page }) => {
  await openFeature(page, '公司设置')
  await take(page, '设置资金帐户和收款二维码', '添加其他资金帐户')
  await field(page, '账户名称').fill('前台现金')
  await take(page, front => front.getByRole('switch'), /^适用门店/)
  await take(page, front => front.getByText('渝中总店'), /确定$/, '保 存')
  await expect(topButton(page, /^前台现金/)).toContainText('1个门店适用')

  await page.goto('/')
  await take(page, ...feature('收付款'), /^收款账户/, front => front.getByText('前台现金'))
  await expect(topButton(page, /^收款账户/)).toContainText('前台现金')
})

test('a store that is ticked again after a lost answer has the account again', async ({
  page,
  service,
}) => {
  await openFeature(page, '公司设置')
  await take(page, '设置资金帐户和收款二维码', /^微信收款码/)
  const toggleStore = [/^适用门店/, '江北分店', /确定$/, '保 存']
  await service.next({ path: 'finance/accountsave', ...lost })
  await take(page, ...toggleStore)
  await expect(toast(page)).toContainText('没有收到结果')
  await take(page, ...toggleStore)
  await expect(topButton(page, /^微信收款码/)).toContainText('3个门店适用')
})

test('who can take no money in a new store is told where it gets an account', async ({
  page,
  service,
}) => {
  // The local service knows the accounts from when they are first asked for.
  await service.call('finance/accountlist', {}, 'U1004')
  await moveToNewStore(service)
  await openFeature(page, '收付款', cleaner)
  await expect(toast(page)).toHaveText('门店没有可用的资金帐户，请管理员在公司设置中选择适用门店')
  await page.goBack()
  await take(page, '公司设置', '设置资金帐户和收款二维码', /^现金/, /^适用门店/)
  await take(page, '渝北分店', /确定/, '保 存')
  await expect(topButton(page, '现金 2个门店适用')).toBeVisible()
  await take(page, '返回', '返回', '收付款')
  await expect(topButton(page, /^收款账户.*现金/)).toBeVisible()
})

test('the wallet pays out to a new account what it holds, and no more', async ({
  page,
  service,
}) => {
  await openFeature(page, '禾米帐户')
  await topButton(page, '提现').tap()
  await topButton(page, /收款账户/).tap()
  await topButton(page, '新增提现账户').tap()
  await topButton(page, '支付宝').tap()
  // One kind is always chosen.
  await topButton(page, '支付宝').tap()
  await fieldWith(page, '支付宝姓名').fill('周雅琴')
  await fieldWith(page, '支付宝账号').fill('13700004321')
  await topButton(page, '保存').tap()
  await topButton(page, /账号：13700004321/).tap()

  await expect(topButton(page, '提现')).toBeDisabled()
  await fieldWith(page, '提现金额').fill('99999999')
  await topButton(page, '提现').tap()
  await expect(toast(page)).toHaveText('禾米账户余额不足')
  await topButton(page, '全部提现').tap()
  const all = Number(await fieldWith(page, '提现金额').inputValue())
  // What was typed outlasts the balance, which is asked for again.
  await service.next({ path: 'finance/cashout', status: 500 })
  await topButton(page, '提现').tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await expect(fieldWith(page, '提现金额')).toHaveValue(String(all))
  await topButton(page, '提现').tap()
  await topButton(page, '确认').tap()
  await expect(page.getByText('0.00元', { exact: true })).toBeVisible()

  const release = await holdBack(page, '**/finance/zoboaccount')
  await page.goBack()
  await expect(page.getByText('--元', { exact: true })).toBeVisible()
  release()
  await expect(rows(page).first()).toContainText(`(提现到支付宝 4321)-${all}账户结余：0`)
  await topButton(page, '收款').tap()
  await expect(rows(page).first()).toContainText('收取')
})

test('statistics over a custom range with an open end, and without cancelled orders', async ({
  page,
  service,
}) => {
  const asked = requestsTo(page, 'statistics/customercount')
  await openFeature(page, '业务统计')
  const chooseCustom = async () => {
    await topButton(page, '本周').tap()
    await page.getByRole('menuitemradio', { name: '自定义' }).tap()
    await expect(page.getByRole('group', { name: '结束日期' })).toBeVisible()
  }
  await chooseCustom()
  await page.goBack()
  await chooseCustom()
  const month = page
    .getByRole('group', { name: '结束日期' })
    .getByRole('spinbutton', { name: '月' })
  for (const _ of [1, 2, 3]) await month.press('PageDown')
  await topButton(page, '确定').tap()
  const stime = asked[0]?.stime
  await expect(topButton(page, `${stime}至今`)).toBeVisible()
  await expect.poll(() => asked.slice(1)).toEqual([{ stime }])

  const list = [
    { orderstatus: 0, ordertotal: 2, ordermoney: 1999 },
    { orderstatus: 10, ordertotal: 3, ordermoney: 29 },
    { orderstatus: 99, ordertotal: 5, ordermoney: 99900 },
    { orderstatus: 7, ordertotal: 1, ordermoney: 100 },
  ]
  await service.next({ path: 'statistics/ordercount', data: { list } })
  await tab(page, '销售统计').tap()
  await expect(page.getByRole('main').last()).toContainText(
    '订单总数量5订单总金额¥ 20.28 元未收款金额¥ 19.99 元',
  )
})
