import type { Page } from '@playwright/test'
import { addDays, formatYMD, today } from '#/base/dates/dates'
import {
  expect,
  holdBack,
  type LocalService,
  openHome,
  requestsTo,
  test,
  toast,
} from '../support/app'
import { busy, cleaner, clipboard, lost, moveToNewStore } from '../support/common'
import { button, heading, tab } from '../support/find'
import { pullDown } from '../support/touch'

const cards = (page: Page) => button(page, /^\d\d-\d\d 周/)
const worker = (page: Page, name: string) => page.getByRole('group', { name })

/** "2024-03-09", so many days from today. */
const day = (ahead: number) => formatYMD(addDays(today(), ahead))

/** A package of the cleaning company, the newest of its orders, with one of two parts booked. */
async function sellPackage(service: LocalService, workerNames: readonly string[] = []) {
  const call = (path: string, data = {}) => service.call(path, data, 'U1004')
  const jobs: Record<string, string>[] = (await call('employ/employlist')).list
  const staff: Record<string, string>[] = (await call('company/adminlist')).list
  const code = (name: string) => jobs.find(job => job.employname === name)?.employcode
  const workers = staff.filter(({ truename = '' }) => workerNames.includes(truename))
  const { orderid } = await call('serviceorder/ordersave', {
    contactname: '欧阳女士',
    contactmobile: '15400000777',
    address: '测试路7号',
    employcode: code('家电清洗三件套'),
    employs: [
      { code: code('油烟机清洗'), count: 1, price: 100 },
      { code: code('冰箱清洗'), count: 3, price: 50 },
    ],
    ordermoney: 250,
    accountcode: 'A1003',
  })
  const { serviceno } = await call('serviceorder/serviceordersave', {
    orderid,
    employcode: code('油烟机清洗'),
    worktimes: 1,
    servicetime: `${day(3)} 10:00:00`,
    workerlist: workers.map(({ unicode }) => ({ workerunicode: unicode, workercommission: 50 })),
  })
  return { orderid, serviceno, workers, call }
}

async function openShortcut(page: Page, name: string | RegExp) {
  await openHome(page, cleaner)
  await button(page, name).tap()
}

/** Fills the form for a visit of that package, with the part that is not used up. */
async function startBooking(page: Page) {
  await openShortcut(page, /^订单管理/)
  await fillBooking(page)
}

async function fillBooking(page: Page) {
  await button(page, '新建预约').first().tap()
  await button(page, /^服务项目/).tap()
  await page.getByText(/剩余[1-9]台/).tap()
  await button(page, /^服务时间/).tap()
  await button(page, '确定').tap()
}

async function findVisits(page: Page) {
  await page.getByRole('searchbox').first().fill('15400000777')
  await button(page, '全部').tap()
  await expect(button(page, /^[12]\s全部状态/)).toBeVisible()
}

test('a visit is booked from a package, dispatched, served and rated', async ({
  page,
  service,
  context,
}) => {
  const { orderid } = await sellPackage(service)
  const booked = requestsTo(page, 'serviceorder/serviceordersave')
  const dispatched = requestsTo(page, 'serviceorder/serviceorderworker')
  const steps = requestsTo(page, 'serviceworker/workeraction')
  await page.clock.setFixedTime(`${day(4)}T10:00+08:00`)
  await openShortcut(page, /^订单管理/)
  // Whoever books a visit need not be able to see the company's accounts.
  await service.next({ path: 'finance/accountlist', ...busy, times: 99 })
  await button(page, '新建预约').first().tap()
  await expect(button(page, '确 定')).toBeDisabled()

  await button(page, /^服务项目/).tap()
  await page.getByText('剩余0台').tap()
  await expect(toast(page)).toHaveText('油烟机清洗已用完')
  await page.getByText('剩余3台').tap()
  await button(page, /^服务时间/).tap()
  await button(page, '确定').tap()
  await page.getByLabel('数量').fill('4')
  await button(page, '确 定').tap()
  await expect(toast(page)).toHaveText('预约数量超过剩余数量')
  await page.getByLabel('数量').fill('2')
  await button(page, '确 定').tap()
  await expect(toast(page)).toHaveText('预约成功')
  expect(booked[1]).toMatchObject({ orderid, addressid: 0, address: '测试路7号', worktimes: 2 })
  await expect(page.getByText('(1/4)')).toBeVisible()

  await button(page, '预约记录').first().tap()
  await expect(page.getByText('1/4台')).toBeVisible()
  await button(page, '派单').first().tap()
  await expect(page.getByText('服务时间距离现在不到两小时')).toBeVisible()
  await button(page, '确认').tap()
  await button(page, '刘桂芳').tap()
  await button(page, '张秀英').tap()
  await button(worker(page, '刘桂芳'), '设为队长').tap()
  await button(page, '下一步').tap()
  await page.getByRole('textbox', { name: '刘桂芳' }).fill('80.5')
  await page.getByRole('textbox', { name: '张秀英' }).fill('60')
  await button(page, '确认').tap()
  await expect(button(page, '未完成(1)')).toBeVisible()
  expect(dispatched[0]?.workerlist).toMatchObject([
    { workercommission: 80.5, leader: 1 },
    { workercommission: 60, leader: 0 },
  ])

  await page.goBack()
  await tab(page, '排班表').tap()
  await page.getByPlaceholder('请输入客户手机号姓名,').fill('欧阳女士')
  const rows = button(page, /欧阳.*2小时.*10:00/)
  await expect(rows).toHaveText([/^刘桂芳\(1\)/, /^张秀英\(1\)/])
  await rows.first().tap()
  await button(page.getByRole('dialog'), /冰箱清洗/).tap()

  for (const name of ['刘桂芳', '张秀英']) {
    for (const step of ['确认收到', '开始服务', '结束服务']) {
      await button(worker(page, name), `点击${step}`).tap()
      await expect(page.getByText(`确认是否帮【${name}】`)).toBeVisible()
      await button(page, '确认').tap()
      await expect(button(worker(page, name), `${step}的位置`)).toBeVisible()
    }
  }
  await expect(heading(page, '已完成')).toBeVisible()
  expect(steps.map(step => step.actionstatus)).toEqual([0, 1, 2, 0, 1, 2])
  expect(steps[0]?.geolng).toMatch(/^106\.57/)

  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await button(page, '邀请评价').tap()
  await button(page, '短信').tap()
  await expect(toast(page)).toContainText('已复制内容')
  const message = await clipboard(page)
  expect(message).toMatch(/^您\d\d-\d\d 10:00的2\.0台冰箱清洗服务已完成，/)
  const customer = await context.newPage()
  await customer.goto(message.slice(message.indexOf('http')))
  await customer.getByLabel('4星').tap()
  await customer.getByLabel('您的意见').fill('很干净')
  await button(customer, '提交评价').tap()
  await expect(heading(customer, '提交成功')).toBeVisible()

  await page.reload()
  await button(page, /^预约管理/).tap()
  await findVisits(page)
  await cards(page).first().tap()
  await button(page, '查看评价').tap()
  await expect(page.frameLocator('iframe').getByText('很干净')).toBeVisible()
})

test('a worker of another store who has left is replaced, and back from the commissions changes nothing', async ({
  page,
  service,
}) => {
  const { serviceno, workers, call } = await sellPackage(service, ['王春梅'])
  await call('company/adminupdateinfo', { ...workers[0], status: 2 })
  await moveToNewStore(service)
  const dispatched = requestsTo(page, 'serviceorder/serviceorderworker')
  const updated = requestsTo(page, 'serviceorder/orderserviceupdate')
  await openShortcut(page, /^预约管理/)
  await findVisits(page)
  await expect(button(page, '设置提成')).toBeHidden()
  await button(page, '重派').tap()
  await button(page, '王春梅').tap()
  await button(page, '渝北分店').tap()
  await page.getByText('所有可用门店').tap()
  await button(page, '刘桂芳').tap()
  await button(page, '下一步').tap()
  // A failure takes neither the crew nor its commissions away.
  await service.next({ path: 'serviceorder/serviceorderworker', ...busy })
  await button(page, '确认').tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await button(page, '确认').tap()
  await expect(toast(page)).toHaveText('派单成功')
  expect(dispatched[1]).toMatchObject({ serviceno, workerlist: [{ workercommission: 0 }] })
  await expect(page.getByText('王春梅')).toHaveCount(0)

  const fee = page.getByRole('textbox', { name: '刘桂芳' })
  await button(page, '设置提成').tap()
  await fee.fill('99')
  await page.goBack()
  await button(page, '设置提成').tap()
  await expect(fee).toHaveValue('0')
  await fee.fill('45')
  await button(page, '确认').tap()
  await expect(toast(page)).toHaveText('提成设置成功')
  await expect(button(page, '设置提成')).toBeHidden()
  expect(updated).toEqual([
    { serviceno, workerlist: [expect.objectContaining({ workercommission: 45 })] },
  ])
})

test('a new commission or crew leaves alone what a colleague has changed meanwhile', async ({
  page,
  service,
}) => {
  const { serviceno, workers, call } = await sellPackage(service, ['刘桂芳', '张秀英', '王春梅'])
  const [first, second, third] = workers
  /** A colleague sends these instead. */
  const send = (...fees: [typeof first, number][]) =>
    call('serviceorder/serviceorderworker', {
      serviceno,
      workerlist: fees.map(([who, fee]) => ({
        workerunicode: who?.unicode,
        workercommission: fee,
      })),
    })
  const feeOf = (who: typeof first) => page.getByRole('textbox', { name: who?.truename })
  const shown = (who: typeof first) => worker(page, `${who?.truename}`)
  await openShortcut(page, /^预约管理/)
  await findVisits(page)
  await cards(page).tap()
  await button(page, '修改提成').tap()
  await feeOf(first).fill('45')
  await send([first, 50], [second, 70])
  await button(page, '确认').tap()
  await expect(shown(first)).toContainText('45元')
  await expect(shown(second)).toContainText('70元')
  await expect(shown(third)).toBeHidden()

  await button(page, '修改提成').tap()
  await feeOf(first).fill('60')
  await service.next({ path: 'serviceorder/orderserviceupdate', ...lost })
  await button(page, '确认').tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await feeOf(first).fill('45')
  await button(page, '确认').tap()
  await expect(shown(first)).toContainText('45元')

  await button(page, '修改提成').tap()
  await feeOf(first).fill('80')
  await send([third, 30])
  await button(page, '确认').tap()
  await expect(toast(page)).toHaveText('服务人员已变更，请返回后重新设置提成')

  await page.goBack()
  await page.goBack()
  await button(page, '重派').tap()
  await button(page, '下一步').tap()
  await send([second, 30])
  await button(page, '确认').tap()
  await expect(toast(page)).toHaveText('工单已变更，请返回后重新派单')
  await page.goBack()
  await page.goBack()
  await expect(page.getByRole('tabpanel').getByText(`${second?.truename}`)).toBeVisible()
})

test('a worker whom a colleague has just entered joins one who has signed in since', async ({
  page,
  service,
}) => {
  const { workers, call } = await sellPackage(service, ['刘桂芳'])
  await openShortcut(page, /^预约管理/)
  await findVisits(page)
  await button(page, '重派').tap()
  await expect(worker(page, '刘桂芳')).toBeVisible()
  const { unicode: _, ...like } = workers[0] ?? {}
  const entered = { truename: '宋小兰', mobile: '15400000123', password: '123456' }
  await call('company/adminadd', { ...like, ...entered })
  await call('user/login', { username: like.mobile, password: '123456' })
  await pullDown(page)
  await button(page, '宋小兰').tap()
  await button(page, '下一步').tap()
  await button(page, '确认').tap()
  await expect(toast(page)).toHaveText('派单成功')
})

test('a visit is dispatched for the day to which a colleague has moved it', async ({
  page,
  service,
}) => {
  await sellPackage(service, ['刘桂芳'])
  const asked = requestsTo(page, 'serviceorder/schedule')
  await openShortcut(page, /^预约管理/)
  await findVisits(page)
  // Sent is somebody who has been deleted since, and whom no list knows any more.
  const moved = { servicetime: Date.parse(`${day(9)}T10:00+08:00`) / 1000 }
  const data = { ...moved, workerlist: [{ workerunicode: 'U9999', truename: '宋小兰' }] }
  await service.next({ path: 'serviceorder/serviceorderdetail', data })
  await button(page, '重派').tap()
  await expect(worker(page, '宋小兰')).toBeVisible()
  await expect(worker(page, '张秀英')).toBeVisible()
  expect(asked).toEqual([{ starttime: day(9) }])
})

test('nobody is sent to a visit that a colleague cancels while they are picked', async ({
  page,
  service,
}) => {
  const { serviceno, call } = await sellPackage(service)
  const dispatched = requestsTo(page, 'serviceorder/serviceorderworker')
  await openShortcut(page, /^预约管理/)
  await findVisits(page)
  await button(page, '派单').tap()
  await button(page, '刘桂芳').tap()
  await button(page, '下一步').tap()
  await call('serviceorder/serviceordercancel', { serviceno })
  await button(page, '确认').tap()
  await expect(toast(page)).toHaveText('工单已完成或已取消')
  expect(dispatched).toEqual([])
})

test('no new time is asked for where a visit has been cancelled', async ({ page, service }) => {
  const { serviceno, call } = await sellPackage(service)
  await openShortcut(page, /^预约管理/)
  await findVisits(page)
  await cards(page).tap()
  await expect(button(page, '修改时间')).toBeVisible()
  await call('serviceorder/serviceordercancel', { serviceno })
  await button(page, '修改时间').tap()
  await expect(toast(page)).toHaveText('工单已完成或已取消')
  await expect(heading(page, '已取消')).toBeVisible()
})

for (const [dispatch, sent] of [
  ['派单', []],
  ['重派', ['刘桂芳']],
] as const) {
  test(`${dispatch}: what a search finds among many workers shows, however far they were scrolled`, async ({
    page,
    service,
  }) => {
    const { call } = await sellPackage(service, sent)
    const { list } = await call('company/adminlist')
    const cleaner = list.find(({ truename = '' }) => truename === '刘桂芳')
    for (let place = 100; place < 200; place++) {
      // Those who are looked for have higher rows.
      const truename = place < 160 ? `保洁员${place}` : `擦玻璃${'的保洁员'.repeat(6)}${place}`
      list.push({ ...cleaner, unicode: `W${place}`, truename })
    }
    await service.next({ path: 'company/adminlist', data: { list }, times: 9 })
    await openShortcut(page, /^预约管理/)
    await findVisits(page)
    await button(page, dispatch).tap()
    await expect(async () => {
      await worker(page, '保洁员').last().scrollIntoViewIfNeeded()
      await expect(worker(page, '保洁员150')).toBeAttached({ timeout: 100 })
    }).toPass()
    await page.getByRole('searchbox').fill('擦玻璃')
    const bookings = page.waitForResponse('**/serviceorder/schedule')
    await page.getByRole('searchbox').press('Enter')
    await bookings
    await expect(page.getByText('搜索结果')).toBeInViewport()
  })
}

test.describe('on a phone abroad', () => {
  test.use({ timezoneId: 'Asia/Bangkok' })

  test('a visit is moved, and cancelled, which gives its quantity back', async ({
    page,
    service,
  }) => {
    const { serviceno, call } = await sellPackage(service)
    const updated = requestsTo(page, 'serviceorder/orderserviceupdate')
    await openShortcut(page, '待派订单')
    await page.getByRole('searchbox').fill('15400000777')
    await page.getByRole('searchbox').press('Enter')
    await expect(cards(page)).toHaveCount(1)
    await cards(page).tap()
    await expect(page.getByText('3/4')).toBeVisible()

    // A colleague has moved it to another day, which a new time leaves alone.
    const servicetime = `${day(5)} 14:00:00`
    await call('serviceorder/orderserviceupdate', { serviceno, servicetime })
    await button(page, '修改时间').tap()
    await page.getByRole('spinbutton', { name: '分' }).press('ArrowDown')
    await button(page, '确定').tap()
    await expect(page.getByText(/服务时间：.*:30/)).toBeVisible()
    expect(updated).toEqual([{ serviceno, servicetime: `${day(5)} 14:30:00` }])

    await button(page, '取消服务').tap()
    await expect(page.getByText('取消后不可恢复')).toBeVisible()
    await button(page, '不了').tap()
    await call('serviceorder/orderserviceupdate', { serviceno, servicetime: `${day(6)} 14:00:00` })
    await page.clock.setFixedTime(new Date(`${day(6)}T12:00+08:00`))
    await button(page, '取消服务').tap()
    await expect(page.getByText('服务时间距离现在不到两小时')).toBeVisible()
    await button(page, '确认').tap()
    await expect(heading(page, '已取消')).toBeVisible()
    await expect(page.getByText('4/4')).toBeVisible()
    await expect(button(page, '取消服务')).toBeHidden()
    await page.goBack()
    await expect(page.getByRole('tabpanel').getByText('空空如也~')).toBeVisible()
  })
})

test('after a lost answer the schedule waits for the new one, and shows no cancelled visit', async ({
  page,
  service,
}) => {
  await sellPackage(service, ['刘桂芳'])
  const row = button(page, /^刘桂芳 ?\(1\)/)
  await openShortcut(page, '排班记录')
  await tab(page, new RegExp(`^${day(3).slice(5)}|后天`)).tap()
  await page.getByPlaceholder('请输入客户手机号姓名,').fill('欧阳女士')
  await row.tap()
  await button(page.getByRole('dialog'), /油烟机清洗/).tap()
  await button(page, '取消服务').tap()
  await service.next({ path: 'serviceorder/serviceordercancel', ...lost })
  const release = await holdBack(page, '**/serviceorder/schedule')
  await button(page, '确认').tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await page.goBack()
  await page.goBack()
  await expect(page.getByRole('tabpanel').getByText('加载中...')).toBeVisible()
  await expect(row).toBeHidden()
  release()
  await expect(page.getByText('空空如也~')).toBeVisible()
})

test('after a lost answer the forms know what has been booked, and who is taken', async ({
  page,
  service,
}) => {
  await sellPackage(service)
  await startBooking(page)
  await service.next({ path: 'serviceorder/serviceordersave', ...lost })
  const release = await holdBack(page, '**/serviceorder/detail')
  await button(page, '确 定').tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await button(page, /^服务项目/).tap()
  await expect(page.getByText('加载中...')).toBeVisible()
  release()
  await expect(page.getByText('剩余2台')).toBeVisible()
  await page.goBack()
  await page.goBack()

  await button(page, '预约记录').first().tap()
  await button(page, '派单').last().tap()
  await button(page, '刘桂芳').tap()
  await button(page, '下一步').tap()
  await expect(toast(page)).toBeEmpty()
  await service.next({ path: 'serviceorder/serviceorderworker', ...lost })
  await button(page, '确认').tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await page.goBack()
  await expect(worker(page, '刘桂芳')).toContainText('欧阳女士')
})

test('a visit that may have been booked is not booked again unasked in a new form', async ({
  page,
  service,
}) => {
  await sellPackage(service)
  const booked = requestsTo(page, 'serviceorder/serviceordersave')
  await page.clock.setFixedTime(`${day(4)}T10:07:08+08:00`)
  await startBooking(page)
  await service.next({ path: 'serviceorder/serviceordersave', ...lost })
  await button(page, '确 定').tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await page.goBack()
  await page.clock.setFixedTime(`${day(4)}T10:08:29+08:00`)
  await fillBooking(page)
  await button(page, '确 定').tap()
  await page.getByRole('alertdialog', { name: '上次提交可能已经成功' }).getByText('取消').tap()
  expect(booked).toHaveLength(1)
})

test('a booking that is refused shows what a colleague has booked meanwhile', async ({
  page,
  service,
}) => {
  const { orderid, call } = await sellPackage(service)
  await startBooking(page)
  const { servicelist } = await call('serviceorder/detail', { orderid })
  const rest = { employcode: servicelist[1].employcode, worktimes: 3 }
  const servicetime = `${day(3)} 10:00:00`
  await call('serviceorder/serviceordersave', { orderid, servicetime, ...rest })
  await button(page, '确 定').tap()
  await expect(toast(page)).toHaveText('预约数量超过剩余数量')
  await button(page, /^服务项目/).tap()
  await expect(page.getByText('剩余0台')).toHaveCount(2)
})

test('a step needs the permission to locate, but no position, and is taken once', async ({
  page,
  service,
  context,
}) => {
  const { serviceno, workers, call } = await sellPackage(service, ['刘桂芳'])
  const steps = requestsTo(page, 'serviceworker/workeraction')
  await openShortcut(page, /^预约管理/)
  await findVisits(page)
  await cards(page).tap()
  async function begin() {
    await button(page, '点击开始服务').tap()
    await button(page, '确认').tap()
  }

  await context.clearPermissions()
  await context.grantPermissions([])
  await begin()
  await expect(toast(page)).toContainText('无法使用定位')

  await context.grantPermissions(['geolocation'])
  await context.setGeolocation(null)
  await begin()
  await expect(button(page, '点击开始服务')).toBeHidden({ timeout: 20_000 })
  await expect(button(page, '开始服务的位置')).toBeHidden()

  const taken = { serviceno, workerunicode: workers[0]?.unicode }
  await button(page, '点击确认收到').tap()
  await expect(button(page, '确认')).toBeVisible()
  // The worker takes this one meanwhile.
  await call('serviceworker/workeraction', { ...taken, actionstatus: 0 })
  await button(page, '确认').tap()
  await expect(button(page, '点击确认收到')).toBeHidden({ timeout: 20_000 })
  expect(steps).toEqual([{ ...taken, actionstatus: 1 }])
})

test('the filter for missing commissions is taken off without a trace', async ({ page }) => {
  const sent = requestsTo(page, 'serviceorder/servicelist')
  const ofToday = { starttime: day(0), endtime: day(0), page: 1, limit: 10 }
  await openShortcut(page, '今日预约')
  await expect(button(page, '今天')).toHaveAttribute('aria-pressed', 'true')
  await button(page, '未设提成').tap()
  await button(page, '未设提成').tap()
  await expect.poll(() => sent).toEqual([ofToday, { ...ofToday, setcommission: 0 }, ofToday])
})

test('the schedule asks only for the day in sight', async ({ page }) => {
  const sent = requestsTo(page, 'serviceorder/schedule')
  const rows = button(page, /^\S+ ?\(\d+\)/)
  await openShortcut(page, '排班记录')
  await expect(rows.first()).toBeVisible()
  await tab(page, /^昨天/).tap()
  await tab(page, /^昨天/).tap()
  await page.getByRole('spinbutton', { name: '年' }).press('ArrowUp')
  await button(page, '确定').tap()
  await expect(tab(page, /^昨天/)).toBeHidden()
  await expect(rows.first()).toContainText('(0)')
  await page.getByRole('searchbox').last().fill('无此人')
  await expect(page.getByText('空空如也~')).toBeVisible()

  const starttime = expect.stringMatching(`^${Number(day(-1).slice(0, 4)) - 1}-`)
  expect(sent).toEqual([
    { starttime: day(0) },
    { starttime: day(-1) },
    { starttime },
    { starttime, keyword: '无此人' },
  ])
})
