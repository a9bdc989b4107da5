import type { Page } from '@playwright/test'
import { expect, openHome, requestsTo, test, toast } from '../support/app'
import { busy, cleaner, clipboard, lost, openModule } from '../support/common'
import { button, field, tab } from '../support/find'

const customers = (page: Page) => button(page, /余额：/)

async function openCustomers(page: Page, mobile = cleaner) {
  await openHome(page, mobile)
  await openModule(page, '订单')
  await tab(page, '客户').tap()
}

/** The newest customer has one address, some orders, and 550 yuan. */
async function openAccount(page: Page) {
  await openCustomers(page)
  await customers(page).first().tap()
  await expect(button(page, /^余额\(元\) 550/)).toBeVisible()
}

async function openOrderForm(page: Page) {
  await openCustomers(page)
  await page.getByRole('tabpanel').getByRole('button', { name: '代客下单' }).first().tap()
  await expect(field(page, '联系电话')).toHaveValue(/\*/)
}

async function chooseJob(page: Page, kind: string, name: string) {
  await button(page, /^服务项目/).tap()
  await tab(page, kind).tap()
  await button(page, new RegExp(`^${name}`)).tap()
}

/** Taps the button that saves, and waits for what the form then says. */
async function submit(page: Page, text: string) {
  await button(page, /^确 ?定$/).tap()
  await expect(toast(page)).toHaveText(text)
}

async function chooseFirstAccount(page: Page) {
  await button(page, /^支付方式/).tap()
  await expect(page.getByRole('spinbutton')).toBeVisible()
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).tap()
  await expect(page.getByRole('dialog')).toBeHidden()
}

test('a top-up whose answer is lost shows with the network, and is not made again unasked', async ({
  page,
  context,
  service,
}) => {
  const paid = requestsTo(page, 'customer/pay')
  const topUp = async () => {
    await button(page, '余额充值').tap()
    await field(page, '本金').fill('200')
    await chooseFirstAccount(page)
    await button(page, '确定').tap()
    await button(page, '确认').tap()
  }
  await openAccount(page)
  await service.next({ path: 'customer/pay', ...lost })
  page.once('requestfailed', () => context.setOffline(true))
  await topUp()
  await expect(toast(page)).toHaveText('没有收到结果, 可能已经成功, 请先核对再重试!')
  await page.goBack()
  await expect(page.getByText('数据加载失败')).toBeVisible()
  await expect(button(page, /^余额/)).toBeHidden()
  await context.setOffline(false)
  await expect(button(page, /^余额\(元\) 750/)).toBeVisible()

  await topUp()
  await page.getByRole('alertdialog', { name: '上次提交可能已经成功' }).getByText('取消').tap()
  await expect(field(page, '本金')).toHaveValue('200')
  expect(paid).toHaveLength(1)
})

test('a top-up raises the balance, and a package bought from it lowers it', async ({
  page,
  service,
}) => {
  const paid = requestsTo(page, 'customer/pay')
  const ordered = requestsTo(page, 'serviceorder/ordersave')
  await openAccount(page)
  await button(page, '余额充值').tap()
  await field(page, '本金').fill('-10')
  await submit(page, '请输入金额')
  await field(page, '赠金').fill('20')
  await submit(page, '请输入正确的本金金额')
  await field(page, '本金').fill('200.5')
  await submit(page, '请选择支付方式')
  await chooseFirstAccount(page)

  // A deduction names no account, also not the one that is still chosen.
  await button(page, '扣减').tap()
  await service.next({ path: 'customer/pay', ...busy })
  await button(page, '确定').tap()
  await button(page, '确认').tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await button(page, '充值').tap()
  await button(page, '确定').tap()
  await service.next({ path: 'customer/detailforservice', delay: 1000 })
  await button(page, '确认').tap()
  // Also where the user looks at it before the page behind it knows.
  await button(page, /^余额\(元\)/).tap()
  await expect(page.getByText('余额(元)770.5')).toBeVisible()
  await page.goBack()
  await expect(button(page, /^余额\(元\) 770.5/)).toBeVisible()
  const amounts = { customerid: expect.any(String), cash: 200.5, giftcash: 20 }
  expect(paid).toEqual([
    { ...amounts, inout: 2 },
    { ...amounts, inout: 1, accountcode: expect.any(String) },
  ])

  await tab(page, '地址簿').tap()
  await button(page, '下单').tap()
  await chooseJob(page, '套餐服务', '保洁月卡')
  await expect(field(page, '购买金额(元)')).toHaveValue('680.00')
  await field(page, '日常保洁数量').fill('几')
  await submit(page, '日常保洁数量不正确')
  await field(page, '日常保洁数量').fill('18')
  await page.getByRole('switch').tap()
  await submit(page, '保存成功')
  expect(ordered[0]).toMatchObject({
    addressid: expect.any(Number),
    employs: [{ count: 18, price: 45 }],
    ordermoney: 680,
    accountcode: '0',
    paystatus: 1,
  })
  for (const key of ['contactmobile', 'qty']) expect(ordered[0]).not.toHaveProperty(key)

  await button(page, /^余额\(元\) 90.5/).tap()
  await expect(page.getByRole('article')).toContainText([/保洁月卡-680/, /充值\+220.5/])
})

test('a new caller orders unpaid with a worker, and is charged later', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'serviceorder/ordersave')
  await openHome(page, cleaner)
  await button(page, '新录客户').tap()
  await expect(button(page, '确 定')).toBeDisabled()
  await field(page, '联系人').fill('欧阳女士')
  await submit(page, '请输入手机号')
  await field(page, '联系电话').fill('15400001111')
  await field(page, '服务地址').fill('建')
  await field(page, '服务地址').fill('')
  await submit(page, '请选择服务地址')
  await field(page, '服务地址').fill('建新北路8号')
  await chooseJob(page, '单次服务', '日常保洁')
  await button(page, /^服务人员/).tap()
  await expect(toast(page)).toHaveText('请选择服务时间')
  await button(page, /^服务时间/).tap()
  await button(page, '确定').tap()
  await button(page, /^服务人员/).tap()
  await button(page, '刘桂芳').tap()
  await button(page, '下一步').tap()
  await button(page, '确认').tap()
  await button(page, /^支付方式/).tap()
  await button(page, /现金/).tap()

  // Leaving the question saves nothing, and a failure loses nothing.
  await button(page, '确 定').tap()
  await expect(button(page, '暂不收款')).toBeVisible()
  await page.goBack()
  await service.next({ path: 'serviceorder/ordersave', ...busy })
  for (const answer of ['系统繁忙', '保存成功']) {
    await button(page, '确 定').tap()
    await button(page, '暂不收款').tap()
    await expect(toast(page)).toHaveText(answer)
  }
  expect(sent).toEqual([sent[0], sent[0]])
  expect(sent[0]).toMatchObject({ qty: 2, ordermoney: 90, paystatus: 0, workerlist: [{}] })
  expect(sent[0]).not.toHaveProperty('customerid')

  await button(page, /^客户管理/).tap()
  await button(page, /^欧阳女士.*余额：/).tap()
  await button(page, /^服务次数/).tap()
  await expect(page.getByRole('tabpanel').getByText('刘桂芳')).toBeVisible()
  await button(page, /^消费次数/).tap()
  await button(page, /^购买时间/).tap()
  await button(page, '收钱').tap()
  await field(page, '支付金额(元)').fill('85')
  await button(page, '确 定').tap()
  await button(page, '确认收款成功').tap()
  await expect(page.getByRole('heading', { name: '服务中：85 元' })).toBeVisible()
})

test('an order that was paid from the balance lowers it also where the answer is lost', async ({
  page,
  service,
}) => {
  await openOrderForm(page)
  await chooseJob(page, '单次服务', '油烟机清洗')
  await page.getByRole('switch', { name: '剩余额度：550元' }).tap()
  await service.next({ path: 'serviceorder/ordersave', ...lost })
  await submit(page, '没有收到结果, 可能已经成功, 请先核对再重试!')
  await expect(page.getByText('剩余额度：382元')).toBeVisible()
})

test('a package without its contents is not taken, and a debt only when confirmed', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'serviceorder/ordersave')
  await openOrderForm(page)
  await expect(button(page, '确 定')).toBeDisabled()
  await chooseJob(page, '套餐服务', '保洁月卡')
  await expect(field(page, '日常保洁数量')).toBeVisible()
  await service.next({ path: 'employ/employinfo', ...busy })
  await chooseJob(page, '套餐服务', '保洁年卡')
  await expect(toast(page)).toHaveText('系统繁忙')
  await expect(button(page, /^服务项目.*保洁月卡/)).toBeVisible()

  await page.getByRole('switch').tap()
  for (const answer of ['取消', '确认']) {
    await button(page, '确 定').tap()
    await expect(page.getByRole('alertdialog')).toContainText('账户余额不足')
    await button(page, answer).tap()
  }
  await expect(customers(page).first()).toContainText('余额：-130.00元')
  expect(sent).toHaveLength(1)
})

test("a last order with somebody else's hidden number asks for it", async ({ page, service }) => {
  const sent = requestsTo(page, 'serviceorder/ordersave')
  await openOrderForm(page)
  await button(page, '使用最近订单下单').tap()
  await expect(field(page, '购买金额(元)')).not.toBeEmpty()
  await expect(button(page, /^订单来源.+/)).toBeVisible()

  const contact = { contactname: '王奶奶', contactmobile: '154****0009' }
  const place = { address: '民生路1号', geolng: '106.5', geolat: '29.5' }
  const order = { ...contact, ...place, employcode: 'gone', ordermoney: 50, channelno: 'MT-7' }
  await service.next({ path: 'serviceorder/detail', data: order })
  await button(page, '使用最近订单下单').tap()
  await expect(field(page, '渠道编号')).toHaveValue('MT-7')
  await expect(button(page, '订单来源')).toBeVisible()
  await submit(page, '请输入手机号')
  await field(page, '联系电话').fill('15400000009')
  await submit(page, '请选择服务项目')
  await chooseJob(page, '单次服务', '日常保洁')
  await page.getByRole('switch').tap()
  await submit(page, '保存成功')
  expect(sent[0]).toMatchObject({ ...place, contactname: '王奶奶', channelno: 'MT-7' })
  for (const key of ['addressid', 'sourcecode']) expect(sent[0]).not.toHaveProperty(key)
})

test('a last order whose job has been taken off sale asks for another', async ({
  page,
  service,
}) => {
  const call = (path: string, data = {}) => service.call(path, data, 'U1004')
  await openOrderForm(page)
  await button(page, '使用最近订单下单').tap()
  await expect(button(page, /^服务项目.+/)).toBeVisible()
  const { list } = await call('employ/employlist')
  for (const { employcode } of list) await call('employ/employsave', { employcode, status: 0 })
  await button(page, '使用最近订单下单').tap()
  await submit(page, '请选择服务项目')
})

test('a number that was typed behind a hidden one is asked for in full', async ({ page }) => {
  await openOrderForm(page)
  await field(page, '联系电话').press('End')
  await page.keyboard.type('13900000002')
  await submit(page, '请输入手机号')
})

test('who can be ordered for follows what is typed', async ({ page, service }) => {
  await openCustomers(page)
  await expect(customers(page).nth(1)).toBeVisible()
  const list = [{ id: 'K10002', customername: '欧阳女士' }]
  await service.next({ path: 'customer/listforservice', data: { list } })
  await page.getByRole('searchbox').last().fill('欧')
  await expect(customers(page)).toHaveText([/欧阳女士/])
})

test('a name that is typed before the address of the customer has come stays', async ({
  page,
  service,
}) => {
  await openCustomers(page)
  await service.next({ path: 'customer/addresslist', delay: 1000 })
  await page.getByRole('tabpanel').getByRole('button', { name: '代客下单' }).first().tap()
  await field(page, '联系人').fill('王奶奶')
  await expect(field(page, '联系电话')).toHaveValue(/\*/)
  await expect(field(page, '联系人')).toHaveValue('王奶奶')
})

test('a customer who is looked up replaces the one before, whatever fails', async ({
  page,
  service,
}) => {
  const searches = requestsTo(page, 'customer/listforservice')
  await openOrderForm(page)
  await button(page, '查找客户').tap()
  await expect(field(page, '联系电话').last()).toBeFocused()
  await expect(page.getByText('空空如也~').last()).toBeVisible()
  const list = [
    { id: 'K10002', customername: '欧阳女士', mobileshow: '154****1111', balance: 12.5 },
  ]
  await service.next({ path: 'customer/listforservice', data: { list } })
  await service.next({ path: 'customer/addresslist', ...busy })
  await service.next({ path: 'customer/detailforservice', ...busy, times: 9 })
  await field(page, '联系电话').fill('1111')
  await button(page, /^欧阳女士.*暂无地址/).tap()

  await expect(field(page, '联系人')).toHaveValue('欧阳女士')
  await expect(field(page, '服务地址')).toBeEmpty()
  await expect(page.getByText('剩余额度：12.5元')).toBeVisible()
  expect(searches.filter(search => !search.sorttype)).toEqual([
    { page: 1, limit: 10, mobile: '1111' },
  ])
  await field(page, '服务地址').fill('民生路1号')
  await submit(page, '请输入手机号')
})

test('addresses are added, edited and made the default in their places', async ({
  page,
  service,
}) => {
  const saves = requestsTo(page, 'customer/addresssave')
  const views = requestsTo(page, 'baseinfo/phoneview')
  const inBook = (name: string | RegExp) =>
    page.getByRole('tabpanel').getByRole('button', { name, exact: true })
  async function addAddress(name: string) {
    await button(page, '新建地址').tap()
    await field(page, '联系人').fill(name)
    await field(page, '客户手机').fill('15400000009')
    await button(page, /^服务地址/).tap()
    await button(page, /[路街]\d+号$/)
      .first()
      .tap()
    await submit(page, '保存成功')
  }

  // An address that is added to a book that could not be loaded is not its only one.
  await openAccount(page)
  await service.next({ path: 'customer/addresslist', ...busy })
  await tab(page, '地址簿').tap()
  await expect(button(page, '请重试')).toBeVisible()
  await addAddress('王奶奶')
  await expect(inBook(/默认$/)).toHaveText(['已设为默认', '设置为默认'])
  await addAddress('李爷爷')
  await inBook('设置为默认').last().tap()
  await expect(inBook(/默认$/)).toHaveText(['设置为默认', '设置为默认', '已设为默认'])

  await inBook('编辑地址').last().tap()
  await field(page, '服务地址').fill('')
  await submit(page, '请选择服务地址')
  await field(page, '服务地址').fill('后门')
  await submit(page, '保存成功')
  await expect(page.getByRole('tabpanel').getByText('后门', { exact: true })).toBeVisible()
  expect(saves[2]).toMatchObject({ addressid: expect.any(Number), address: '后门' })
  expect(saves[2]).not.toHaveProperty('contactmobile')

  // A browser has no dialler: the number is copied. What was typed here need not be asked for.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  for (const place of [2, 1, 1]) {
    await page.evaluate(() => navigator.clipboard.writeText(''))
    await inBook('拨打电话').nth(place).tap()
    await expect.poll(() => clipboard(page)).toBe('15400000009')
  }
  expect(views).toEqual([])

  await inBook('下单').first().tap()
  await button(page, '更换地址').tap()
  await button(page, /^李爷爷.*默认/).tap()
  await expect(field(page, '服务地址')).toHaveValue('后门')
})

test('a store that is switched to during the first load gets its own customers', async ({
  page,
  service,
}) => {
  const list = [{ id: 'K1', customername: '总店的客户' }]
  await service.next({ path: 'customer/listforservice', delay: 1500, data: { list } })
  await openCustomers(page, '13800000001')
  await page.getByRole('banner').getByRole('button', { name: '渝中总店' }).last().tap()
  await page.getByRole('menuitemradio', { name: '江北分店' }).tap()
  await expect(customers(page).nth(1)).toBeVisible()
  await expect(page.getByText('总店的客户')).toBeHidden()

  // Nor do they stay under the next store's name when its own cannot be loaded.
  await service.next({ path: 'customer/listforservice', ...busy })
  await page.getByRole('banner').getByRole('button', { name: '江北分店' }).last().tap()
  await page.getByRole('menuitemradio', { name: '渝中总店' }).tap()
  await expect(button(page, '请重试')).toBeVisible()
  await expect(customers(page)).toHaveCount(0)
})

test("each short way of a cleaning company's home leads to its tab and filter", async ({
  page,
}) => {
  const sent = requestsTo(page, 'serviceorder/servicelist')
  const day = expect.stringMatching(/^\d{4}-\d\d-\d\d/)
  await openHome(page, cleaner)
  for (const [way, title, filter] of [
    ['待派订单', '预约记录', { serviceorderstatus: 0 }],
    ['今日预约', '预约记录', { starttime: day, endtime: day }],
    ['预约管理', '预约记录', { starttime: day, endtime: day }],
    ['排班记录', '排班表'],
    ['排班管理', '排班表'],
    ['订单管理', '项目订单'],
    ['代客下单', '客户'],
    ['客户管理', '客户'],
  ] as const) {
    await button(page, new RegExp(`^${way}`)).tap()
    await expect(page.getByRole('tab', { name: title, exact: true, selected: true })).toBeVisible()
    if (filter) await expect.poll(() => sent.at(-1)).toEqual({ ...filter, page: 1, limit: 10 })
    await page.goBack()
    await expect(tab(page, '排班表')).toBeHidden()
  }
})

test('a first order that may have been placed is not placed again unasked, now that the customer has an address', async ({
  page,
  service,
}) => {
  const customer = { customername: '欧阳女士', mobile: '15400001111' }
  await service.call('customer/saveinfo', customer, 'U1004')
  const ordered = requestsTo(page, 'serviceorder/ordersave')
  const fillOrder = async () => {
    await button(page, '新录客户').tap()
    await button(page, '查找客户').tap()
    await field(page, '联系电话').last().fill(customer.mobile)
    await button(page, /^欧阳女士/).tap()
    await expect(field(page, '联系人')).toHaveValue('欧阳女士')
    await chooseJob(page, '单次服务', '日常保洁')
    await button(page, /^支付方式/).tap()
    await button(page, /现金/).tap()
  }
  await openHome(page, cleaner)
  await fillOrder()
  await field(page, '联系电话').fill(customer.mobile)
  await button(page, '在地图上选择').tap()
  await page.getByRole('searchbox').fill('三峡广场')
  await page.getByRole('searchbox').press('Enter')
  await button(page, /三峡广场/).tap()
  await button(page, '确 定').tap()
  await service.next({ path: 'serviceorder/ordersave', ...lost })
  await button(page, '暂不收款').tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await page.goBack()

  await fillOrder()
  await expect(field(page, '服务地址')).toHaveValue(/三峡广场/)
  await button(page, '确 定').tap()
  await page.getByRole('alertdialog', { name: '上次提交可能已经成功' }).getByText('取消').tap()
  expect(ordered).toHaveLength(1)
})
