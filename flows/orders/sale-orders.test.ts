import type { Page } from '@playwright/test'
import { addDays, format, formatCnYMD, today } from '#/base/dates/dates'
import { expect, openHome, requestsTo, test, toast } from '../support/app'
import { busy, cleaner, moveToNewStore, openModule } from '../support/common'
import { button, tab } from '../support/find'
import { take } from '../support/way'

const cards = (page: Page) => button(page, /^购买时间/)

async function openOrders(page: Page, mobile = cleaner) {
  await openHome(page, mobile)
  await openModule(page, '订单')
  await tab(page, '项目订单').tap()
}

/** The newest order is an unpaid single service, the next a paid package. */
async function openOrder(page: Page, place: 0 | 1) {
  await openOrders(page)
  await cards(page).nth(place).tap()
  await expect(page.getByRole('heading', { name: '服务信息' })).toBeVisible()
}

test('filters take along what was typed, further pages only what was searched for', async ({
  page,
}) => {
  const sent = requestsTo(page, 'serviceorder/orderlist')
  await openOrders(page)
  await expect(button(page, /全部状态.*1260/)).toBeVisible()

  await page.getByRole('searchbox').last().fill('路')
  await button(page, '套餐项目').tap()
  await button(page, /^服务中/).tap()
  await expect(cards(page).first()).toContainText('服务中')
  await page.getByRole('searchbox').last().fill('别处')
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded()
    const next = { keyword: '路', ordertype: 2, orderstatus: 5, page: 2, limit: 10 }
    expect(sent).toContainEqual(next)
  }).toPass()
  expect(sent[0]).toEqual({ page: 1, limit: 10 })
})

test('an order of another store is charged once the money has arrived, and a failure loses nothing', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'serviceorder/orderpay')
  await moveToNewStore(service)
  await openOrder(page, 0)
  await button(page, '收钱').tap()
  const charge = button(page, '确 定')
  await expect(charge).toBeDisabled()

  await take(page, /^支付方式/, '银行对公')
  await page.getByLabel('支付金额').fill('0')
  await charge.tap()
  await expect(toast(page)).toHaveText('请输入正确的购买金额')
  await page.getByLabel('支付金额').fill('199.5')
  await page.getByPlaceholder(/^例:老客户优惠/).fill('老客户优惠')
  await charge.tap()
  await button(page, '暂不收款').tap()

  await service.next({ path: 'serviceorder/orderpay', ...busy })
  await charge.tap()
  await button(page, '确认收款成功').tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await charge.tap()
  await button(page, '确认收款成功').tap()

  await expect(page.getByRole('heading', { name: '服务中：199.5 元' })).toBeVisible()
  await expect(button(page, '收钱')).toBeHidden()
  const request = {
    orderid: 'D10000',
    ordermoney: 199.5,
    accountcode: expect.stringMatching(/^A/),
    commentpay: '老客户优惠',
  }
  expect(sent).toEqual([request, request])
  await page.goBack()
  await expect(cards(page).first()).toContainText('服务中：¥199.5元')
})

test('nobody is asked to pay what a colleague has taken already', async ({ page, service }) => {
  await openOrder(page, 0)
  await button(page, '收钱').tap()
  await take(page, /^支付方式/, /微信/)
  const payment = { orderid: 'D10000', ordermoney: 160, accountcode: 'A1003' }
  await service.call('serviceorder/orderpay', payment, 'U1004')
  await button(page, '确 定').tap()
  await expect(toast(page)).toHaveText('订单已支付或已关闭，请勿重复收款')
  await page.goBack()
  await expect(page.getByRole('heading', { name: /^服务中/ })).toBeVisible()
})

test('an unpaid order is not closed when a colleague has just taken its money', async ({
  page,
  service,
}) => {
  await openOrder(page, 0)
  const payment = { orderid: 'D10000', ordermoney: 160, accountcode: 'A1003' }
  await service.call('serviceorder/orderpay', payment, 'U1004')
  await button(page, '关闭订单').tap()
  await expect(toast(page)).toHaveText('订单已支付，请核对后再关闭')
  await expect(page.getByRole('heading', { name: /^服务中/ })).toBeVisible()
  await button(page, '关闭订单').tap()
  await expect(page.getByText('订单关闭后不可恢复')).toBeVisible()
})

test('an order is paid into an account as a colleague has just changed it', async ({
  page,
  service,
}) => {
  await openOrder(page, 0)
  await button(page, '收钱').tap()
  await button(page, /^支付方式/).tap()
  await expect(button(page, '微信收款码')).toBeVisible()
  await page.goBack()
  const account = { accountcode: 'A1003', accountname: '新收款码' }
  await service.call('finance/accountsave', account, 'U1004')
  await take(page, /^支付方式/, '新收款码')
})

test('an order of another store is paid into its accounts also when that has just been renamed', async ({
  page,
  service,
}) => {
  const call = (path: string, data = {}) => service.call(path, data, 'U1004')
  const { list } = await call('company/storelist')
  await moveToNewStore(service)
  await openOrders(page)
  await call('company/storeupdateinfo', { id: list[0].id, storename: '解放碑总店' })
  await cards(page).first().tap()
  await button(page, '收钱').tap()
  await take(page, /^支付方式/, '银行对公')
})

test('an order is charged also where its customer has been deleted', async ({ page, service }) => {
  const call = (path: string, data: object) => service.call(path, data, 'U1004')
  const { customerid: id } = await call('serviceorder/detail', { orderid: 'D10000' })
  await call('customer/delcustomer', { id })
  await openOrder(page, 0)
  await button(page, '收钱').tap()
  await take(page, /^支付方式/, /微信/)
  await button(page, '确 定').tap()
  await button(page, '确认收款成功').tap()
  await expect(page.getByRole('heading', { name: /^服务中/ })).toBeVisible()
})

test('the balance is no account, and runs into debt only when that is confirmed', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'serviceorder/orderpay')
  const order = { orderstatus: 0, ordermoney: 100, accountcode: '0', customerid: 'K10001' }
  await service.next({ path: 'serviceorder/detail', data: order })
  // It is asked for again with each try to pay from it.
  await service.next({ path: 'customer/detailforservice', data: { balance: 100 }, times: 3 })
  await openOrder(page, 0)
  await button(page, '收钱').tap()
  await page.getByLabel('支付金额').fill('100.01')
  await button(page, '确 定').tap()
  await expect(toast(page)).toHaveText('请选择支付方式')

  await page.getByRole('switch').tap()
  await button(page, '确 定').tap()
  await expect(page.getByRole('alertdialog')).toContainText('账户余额不足')
  await button(page, '取消').tap()
  await page.getByLabel('支付金额').fill('100')
  await button(page, '确 定').tap()
  await expect(toast(page)).toHaveText('收款成功')
  expect(sent).toEqual([{ orderid: 'D10000', ordermoney: 100, accountcode: '0' }])
})

test('a rule is made with its crew, sends only what its type shows, and is deleted', async ({
  page,
}) => {
  const sent = requestsTo(page, 'serviceorder/ordercyclesave')
  await openOrder(page, 0)
  await button(page, '新建自动预约').tap()
  await button(page, /^服务人员/).tap()
  await expect(toast(page)).toHaveText('请选择首次服务时间')

  await page.getByRole('switch').tap()
  await button(page, '周').tap()
  await button(page, /^重复/).tap()
  await button(page, '周末').tap()
  for (const row of [/^时间/, /^首次服务时间/]) {
    await button(page, row).tap()
    await button(page, '确定').tap()
  }
  await page.getByLabel('服务次数').fill('1')
  await page.getByLabel('提前几天').fill('1.5')
  await button(page, '保存').tap()
  await expect(toast(page)).toHaveText('请输入正确的提前天数')
  await page.getByLabel('提前几天').fill('')

  await button(page, /^服务人员/).tap()
  const lead = page.getByRole('group', { name: '刘桂芳' }).getByRole('button', { name: '设为队长' })
  await button(page, '刘桂芳').tap()
  await lead.tap()
  await expect(toast(page)).toHaveText('请至少选择两个服务人员，再设置队长')
  await button(page, '张秀英').tap()
  await lead.tap()
  await button(page, '下一步').tap()
  await page.getByRole('textbox', { name: '刘桂芳' }).fill('-1')
  await button(page, '确认').tap()
  await expect(toast(page)).toHaveText('请给服务人员分配提成')
  await page.getByRole('textbox', { name: '刘桂芳' }).fill('80.5')
  await button(page, '确认').tap()
  await button(page, '保存').tap()

  const rule = button(page, /每周的周末.*下次服务时间 \d+年.*刘桂芳 提成：81元/)
  await rule.tap()
  await button(page, /提成：80.5元/).tap()
  await page.getByRole('textbox', { name: '刘桂芳' }).fill('5')
  await page.goBack()
  await expect(button(page, '保存')).toBeDisabled()
  await button(page, '月').tap()
  await button(page, '保存').tap()
  await button(page, /每月的1号.*下次服务时间 \d+年/).tap()

  const [weekly, monthly] = sent
  expect(weekly).toMatchObject({
    cycletype: 2,
    cycleday: '6,7',
    workerlist: [
      { workercommission: 80.5, leader: 1 },
      { workercommission: 0, leader: 0 },
    ],
  })
  expect(weekly).not.toHaveProperty('weekendpostponed')
  expect(monthly).toEqual({
    ...weekly,
    cycleid: expect.any(Number),
    cycletype: 3,
    cycleday: undefined,
    notifyday: 3,
    weekendpostponed: 0,
  })

  await button(page, '删除').tap()
  await button(page, '确认').tap()
  await expect(page.getByRole('heading', { name: '订单详情' })).toBeVisible()
  await expect(page.getByText('自动预约信息')).toBeHidden()
})

test('a weekly and a monthly rule come round on the day that was ticked', async ({ page }) => {
  // Neither today nor tomorrow, so that the hour of the run does not matter.
  const due = addDays(today(), 2)
  const next = `下次服务时间 ${formatCnYMD(due)} 09点30分`

  await openOrder(page, 0)
  // The wheels start at the phone's time: the rule's first visit is long past.
  await page.clock.setFixedTime(new Date('2024-01-03T09:30:00+08:00'))
  await button(page, '新建自动预约').tap()
  for (const row of [/^时间/, /^首次服务时间/]) {
    await button(page, row).tap()
    await button(page, '确定').tap()
  }
  await page.getByLabel('服务次数').fill('1')
  for (const [type, ticked] of [
    ['周', format(due, 'EEEE')],
    ['月', `${due.getDate()}号`],
  ] as const) {
    await button(page, type).tap()
    await button(page, /^重复/).tap()
    await button(page, ticked).tap()
    await button(page, '确定').tap()
    await button(page, '保存').tap()
    await button(page, new RegExp(`每${type}的.*2024年01月03日 09点30分.*${next}`)).tap()
  }
})

test('a worker who has left can be taken off a rule', async ({ page, service }) => {
  // U1043 has left the cleaning company.
  const rule = { cycleid: 1, starttime: 1_700_000_000, workerlist: [{ workerunicode: 'U1043' }] }
  // It is asked for again before it opens.
  await service.next({ path: 'serviceorder/ordercycledetail', data: { list: [rule] }, times: 2 })
  await openOrder(page, 1)
  await button(page, /^服务项目.*周期/).tap()
  await button(page, /^服务人员/).tap()
  const staff = page.getByRole('group').filter({ hasText: '打电话' })
  await staff.getByRole('button', { pressed: true }).tap()
  await button(page, '下一步').tap()
  await expect(toast(page)).toHaveText('请选择服务人员')
})

test('notes and extra data change nothing but themselves; a closed order offers nothing', async ({
  page,
}) => {
  const sent = requestsTo(page, 'serviceorder/orderupdate')
  await openOrder(page, 1)
  for (const note of ['玻璃有划痕', '']) {
    await button(page, /^售后备注/).tap()
    await page.getByPlaceholder('请输入售后备注').fill(note)
    await button(page, '确 定').tap()
    await expect(button(page, `售后备注 ${note || '无'}`)).toBeVisible()
  }
  await button(page, '编辑附加信息').tap()
  await page.getByLabel('渠道编号').fill('MT-7')
  await page.getByLabel('销售提成(元)').fill('-5')
  await button(page, '确 定').tap()
  await expect(toast(page)).toHaveText('请输入正确的销售提成')
  await page.getByLabel('销售提成(元)').fill('5')
  await button(page, '确 定').tap()
  await expect(page.getByText('MT-7')).toBeVisible()
  expect(sent).toEqual([
    { orderid: 'D10001', commentaftersale: '玻璃有划痕' },
    { orderid: 'D10001', commentaftersale: '' },
    { orderid: 'D10001', channelno: 'MT-7', ordercommissionmoney: 5 },
  ])

  await button(page, '关闭订单').tap()
  await button(page, '确认').tap()
  await expect(page.getByRole('heading', { name: /^已取消/ })).toBeVisible()
  await expect(button(page, '编辑附加信息')).toBeHidden()
})

test('a new commission in a rule keeps the crew that a colleague has sent meanwhile', async ({
  page,
  service,
}) => {
  const call = (path: string, data = {}) => service.call(path, data, 'U1004')
  const staff: Record<string, string>[] = (await call('company/adminlist')).list
  const { employcode } = await call('serviceorder/detail', { orderid: 'D10000' })
  const rule = { orderid: 'D10000', employcode, employnum: 1, starttime: '2024-01-03 09:30:00' }
  const daily = { cycletype: 1, cycleinterval: 1, cycletime: '09:30' }
  const save = (name: string, stored = {}) => {
    const workerunicode = staff.find(({ truename }) => truename === name)?.unicode
    const workerlist = [{ workerunicode, workercommission: 5 }]
    return call('serviceorder/ordercyclesave', { ...rule, ...daily, ...stored, workerlist })
  }
  const stored = await save('刘桂芳')
  await openOrder(page, 0)
  await save('张秀英', stored)
  await button(page, /^服务项目.*刘桂芳 提成：5元/).tap()
  await button(page, /^张秀英 提成：5元/).tap()
  await page.getByRole('textbox', { name: '张秀英' }).fill('80')
  await button(page, '确认').tap()
  await button(page, '保存').tap()
  await expect(button(page, /^服务项目.*张秀英 提成：80元/)).toBeVisible()
})

test('a note goes on from what a colleague has written meanwhile', async ({ page, service }) => {
  await openOrder(page, 1)
  const theirs = { orderid: 'D10001', commentaftersale: '玻璃有划痕' }
  await service.call('serviceorder/orderupdate', theirs, 'U1004')
  await button(page, /^售后备注/).tap()
  await expect(page.getByPlaceholder('请输入售后备注')).toHaveValue('玻璃有划痕')
})

test('a store that is switched to during the first load gets its own list', async ({
  page,
  service,
}) => {
  await service.next({ path: 'serviceorder/orderlist', delay: 1500, data: { list: [] } })
  await openOrders(page, '13800000001')
  await page.getByRole('banner').getByRole('button', { name: '渝中总店' }).last().tap()
  await page.getByRole('menuitemradio', { name: '江北分店' }).tap()
  await expect(cards(page).first()).toBeVisible()
})
