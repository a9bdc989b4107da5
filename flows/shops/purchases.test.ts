import type { Locator, Page } from '@playwright/test'
import { expect, holdBack, openFeature, pickPhoto, requestsTo, test, toast } from '../support/app'
import { lost } from '../support/common'
import { button, menuItem, tab } from '../support/find'
import { pullDown } from '../support/touch'
import { take } from '../support/way'

const back = (page: Page) => button(page, '返回').last().tap()

const auntieRows = (page: Page) => page.getByRole('article').getByRole('button')

async function pickTwoAunties(page: Page, label = '选择阿姨') {
  await button(page, label).tap()
  await auntieRows(page).nth(0).tap()
  await auntieRows(page).nth(1).tap()
  await button(page, /确定/).tap()
}

/** Both taps arrive before anything has been drawn anew. */
const tapTwice = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    element.click()
    element.click()
  })

const payPage = (page: Page) => page.frameLocator('iframe[title$="支付"]')

const policyCards = (page: Page) => page.locator('section').filter({ hasText: '家政人员' })

test('two aunties are insured for three months, once, and it is paid on the pay page', async ({
  page,
  service,
}) => {
  const created = requestsTo(page, 'insurance/create')
  await openFeature(page, '雇主保险')
  await button(page, '月').tap()
  const quantity = page.getByRole('textbox', { name: '购买数量' })
  for (const typed of ['30', '75']) {
    await quantity.fill(typed)
    await expect(quantity).toHaveValue('7')
  }
  await quantity.fill('3')
  await pickTwoAunties(page)
  const pay = button(page, '支付 101.4元')
  await button(page, '《保险条款》').tap()
  await expect(page.frameLocator('iframe').getByText('家政无忧基础版条款')).toBeVisible()
  await back(page)
  await expect(pay).toBeDisabled()
  await page.getByRole('checkbox').check()

  // Whatever came after a refusal would now lie above the button.
  await pay.tap()
  await button(page, '取消').tap()
  await service.next({ path: 'insurance/create', code: 0, msg: '保险公司繁忙' })
  for (const attempt of [1, 2]) {
    await pay.tap()
    await tapTwice(button(page, '确定'))
    await tapTwice(button(page, '微信支付'))
    if (attempt === 1) await expect(toast(page)).toHaveText('保险公司繁忙 尚未支付!')
  }
  await expect(payPage(page).getByText('￥101.40')).toBeVisible()
  await payPage(page).getByText('确认支付').tap()
  await expect(payPage(page).getByText('支付成功')).toBeVisible()
  await back(page)
  await pay.tap()
  await button(page, '确定').tap()
  await button(page, '微信支付').tap()
  await page.getByRole('alertdialog', { name: '确认再次提交?' }).getByText('取消').tap()
  expect(created).toHaveLength(2)
  expect(created[1]).toEqual({
    insurancecode: 'AH01',
    yearmonth: 1,
    quantity: 3,
    auntie: expect.stringMatching(/^Y\d+,Y\d+$/),
    title_id: 0,
  })

  await tab(page, '历史保单').tap()
  const policy = policyCards(page).first()
  await expect(policy).toContainText(/AH01\d+101\.40元.*家政无忧基础版\(3个月\)/)
  await button(policy, '电子发票').tap()
  await expect(page.getByRole('heading', { name: /等2人的家政无忧基础版电子发票/ })).toBeVisible()
  await expect(page.frameLocator('iframe').getByText('101.40元')).toBeVisible()
})

test('a policy stays unpaid until its pay page has taken the money', async ({ page }) => {
  await openFeature(page, '保险管理')
  await tab(page, '未支付').tap()
  for (const [choice, outcome] of [
    ['取消支付', '支付已取消'],
    ['模拟失败', '支付失败'],
    ['确认支付', '支付成功'],
  ] as const) {
    await expect(policyCards(page)).toHaveCount(2)
    await button(page, '继续支付').tap()
    await expect(page.getByRole('dialog')).toContainText('￥67.60 元')
    await button(page, '支付宝').tap()
    await expect(payPage(page).getByText('等待支付')).toBeVisible()
    await payPage(page).getByText(choice).tap()
    await expect(payPage(page).getByText(outcome)).toBeVisible()
    await back(page)
  }
  await expect(policyCards(page)).toHaveCount(1)
  await expect(button(page, '支付已过期')).toBeDisabled()

  // The last of these was bought a year ago, in a week of the same number.
  await tab(page, '即将到期').tap()
  await expect(policyCards(page).last()).toContainText(/购买时间：\d\d-\d\d/)
})

test('an auntie is substituted by another, never by herself', async ({ page, service }) => {
  const applied = requestsTo(page, 'insurance/applySubstitute')
  const { list } = await service.call('insurance/insurances', { type: 0 })
  const { id, aunties } = list[1]
  await openFeature(page, '保险管理')
  const policy = policyCards(page).nth(1)
  async function takeOff() {
    await button(policy, '换人').tap()
    await page.getByRole('button', { name: `${aunties[0].username}(*` }).tap()
    await button(page, /确定/).tap()
  }

  await takeOff()
  await page.getByPlaceholder('请输入阿姨姓名或手机号').fill(aunties[0].username)
  await expect(auntieRows(page)).toHaveCount(1)
  await auntieRows(page).tap()
  await expect(toast(page)).toHaveText('这个阿姨是将被替换的，请选择其他阿姨')

  await takeOff()
  await auntieRows(page).first().tap()
  await button(page, '确认').tap()
  await expect(policy).toContainText(`${aunties[0].cardid.slice(-4)})换人下保中`)
  await expect(policy).toContainText(/家政人员：[^)]+\)换人上保中/)
  expect(applied).toEqual([
    { insuranceId: id, oldAuntieIds: `${aunties[0].id}`, newAunties: expect.stringMatching(/^Y/) },
  ])
})

test('after an insurer without products a yearly product can be bought', async ({ page }) => {
  await openFeature(page, '雇主保险')
  await button(page, '瑞丰财险').tap()
  await expect(page.getByText('没有可用的产品')).toHaveCount(3)
  await expect(page.getByText('暂无数据')).toBeVisible()
  await button(page, '华泽人寿').tap()
  await pickTwoAunties(page)
  await page.getByRole('checkbox').check()
  await expect(button(page, '支付 730元')).toBeEnabled()
})

test('in whose name a policy is bought stays chosen when a failed pull is made up for', async ({
  page,
  service,
}) => {
  await openFeature(page, '雇主保险')
  const buyer = button(page, /购买公司/)
  await buyer.tap()
  await page.getByText('渝中区和悦家政服务部').tap()
  await service.next({ path: 'insurance/index', code: 0, msg: '系统繁忙' })
  await pullDown(page)
  await expect(toast(page)).toHaveText('系统繁忙')
  const reloaded = page.waitForResponse('**/company/storeinfo')
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await reloaded
  await take(page, '月')
  await expect(buyer).toContainText('渝中区和悦家政服务部')
})

test('the texts of a product keep their table and lose their scripts', async ({
  page,
  service,
}) => {
  const attack = '<img src="x" onerror="document.title=1"><script>document.title=1</script>'
  const protectItems = [{ name: '意外医疗', defaultValue: '2万元', description: `说明${attack}` }]
  await service.next({ path: 'insurance/productDetails', status: 500 })
  await openFeature(page, '雇主保险')
  await expect(page.getByText('保险详情加载失败')).toBeVisible()
  await service.next({ path: 'insurance/productDetails', data: { protectItems, tips: [attack] } })
  await button(page, '点击请重试').tap()
  await expect(page.getByRole('cell', { name: '说明' })).toHaveAttribute('colspan', '2')
  await expect(page.locator('main script, main [onerror]')).toHaveCount(0)
})

async function addPhoto(page: Page, opener: Locator) {
  await opener.tap()
  await pickPhoto(page)
}

test('photos reach a certificate order after its screen was left', async ({ page, service }) => {
  const created = requestsTo(page, 'certificate/order')
  const saved = requestsTo(page, 'certificate/imgsave')
  await openFeature(page, '技能证书')
  await service.next({ path: 'certificate/certlist', code: 0, msg: '机构繁忙' })
  await button(page, '家政服务协会').tap()
  await expect(toast(page)).toHaveText('机构繁忙')
  for (const choice of ['家政服务协会', '育婴师', '中级']) await button(page, choice).tap()
  await pickTwoAunties(page, '选择学员')
  await button(page, '提交订单 599元').dblclick()

  const release = await holdBack(page, '**/store/**')
  await addPhoto(page, button(page, /培训照片/))
  await addPhoto(page, button(page, /考试照片/).last())
  await expect(button(page, '图片').last()).toBeVisible()
  await expect(page.getByRole('img', { name: '等待上传' })).toBeVisible()
  await back(page)
  await tab(page, '报名记录').tap()
  release()
  await expect.poll(() => saved.map(({ detailid }) => detailid === 0)).toEqual([true, false])
  expect(created).toHaveLength(1)

  await button(page, /育婴师\(中级\).*待支付/)
    .first()
    .tap()
  await expect(button(page, '图片')).toHaveCount(2)
  await service.next({ path: 'certificate/imgsave', code: 0, msg: '保存失败' })
  await addPhoto(page, button(page, /培训照片/))
  await expect(page.getByRole('img', { name: '上传失败' })).toBeVisible()
  await button(page, '图片').nth(1).tap()
  const reloaded = page.waitForResponse('**/certificate/historydetail')
  await menuItem(page, '重新上传').tap()
  await reloaded
  await expect(button(page, '图片')).toHaveCount(3)
  await button(page, '图片').nth(1).tap()
  await menuItem(page, '删除').tap()
  await expect(button(page, '图片')).toHaveCount(2)
  const { list } = await service.call('certificate/historylist', {})
  expect(list[0].imgs).toHaveLength(1)
})

test('a photo whose upload fails after its order was left can be uploaded again from there', async ({
  page,
  service,
}) => {
  const photos = async () => (await service.call('certificate/historylist', {})).list[0].imgs.length
  const before = await photos()
  await openFeature(page, '技能证书')
  await tab(page, '报名记录').tap()
  const order = page.getByRole('button', { name: /支付/ }).first()
  await order.tap()
  const release = await holdBack(page, '**/store/**')
  await addPhoto(page, button(page, /培训照片/))
  await expect(page.getByRole('img', { name: '正在上传' })).toBeVisible()
  await back(page)
  await service.next({ path: 'store', status: 403 })
  release()
  await expect(toast(page)).toHaveText('照片上传失败, 请重新上传!')

  await order.tap()
  await expect(page.getByRole('img', { name: '上传失败' })).toBeVisible()
  await button(page, '图片').nth(before).tap()
  await menuItem(page, '重新上传').tap()
  await expect.poll(photos).toBe(before + 1)
  await expect(button(page, '图片')).toHaveCount(before + 1)
})

test('a photo whose save got no answer is there once, as saved', async ({ page, service }) => {
  await openFeature(page, '技能证书')
  await take(page, '报名记录', /支付/)
  await service.next({ path: 'certificate/imgsave', ...lost })
  await addPhoto(page, button(page, /培训照片/))
  await expect(toast(page)).toContainText('没有收到结果')
  await expect(button(page, '图片')).toHaveCount(1)
  await expect(page.getByRole('img', { name: '上传失败' })).toBeHidden()
})

test('a payment that is cancelled, fails or cannot be started says so, and only the service says paid', async ({
  page,
  service,
}) => {
  await openFeature(page, '技能证书')
  await tab(page, '报名记录').tap()
  await button(page, /待支付/)
    .first()
    .tap()
  await page.getByRole('checkbox').check()

  const attempts = [
    { app: '支付宝', choice: '取消支付', told: '考试报证, 支付已取消!' },
    { app: '微信支付', choice: '模拟失败', told: '考试报证, 支付失败!' },
    { app: '支付宝', choice: '模拟失败', told: '考试报证, 订单支付失败!' },
    { app: '支付宝', data: 'sign=x', told: '考试报证, 支付失败!' },
    { app: '微信支付', data: 'no order', told: '发生未知错误 尚未支付!' },
  ]
  for (const { app, data, choice, told } of attempts) {
    if (data) await service.next({ path: 'certificate/dopay', data })
    await button(page, /^去支付/).tap()
    await button(page, app).tap()
    if (choice) await button(page, choice).tap()
    await expect(toast(page)).toHaveText(told)
  }
  const [unpaid] = (await service.call('certificate/historylist', {})).list
  expect(unpaid.paystatus).toBe(0)

  const state = page.getByText(/^[待已]支付$/).last()
  await expect(state).toHaveText('待支付')
  await button(page, /^去支付/).tap()
  await button(page, '微信支付').tap()
  // The service does not know of it yet when the user is back.
  await service.next({ path: 'certificate/historydetail', data: unpaid })
  await button(page, '确认支付').tap()
  await expect(state).toHaveText('已支付', { timeout: 30_000 })
  await expect(button(page, /^去支付/)).toHaveCount(0)
})

test('a health check goes from its package to the history', async ({ page }) => {
  const ordered = requestsTo(page, 'inspect/order')
  await openFeature(page, '阿姨体检')
  await tab(page, '体检记录').tap()
  await expect(page.getByText('等待处理')).toHaveCount(1)
  await tab(page, '购买体检').tap()
  await button(page, '住家保姆套餐').tap()
  await expect(page.getByText('150.0元/人')).toBeVisible()
  await pickTwoAunties(page)
  await button(page, '下一步').tap()

  // The other hospital offers this day too.
  const day = await button(page, /月\d\d日/)
    .nth(4)
    .innerText()
  await button(page, /月\d\d日/)
    .nth(4)
    .tap()
  await button(page, /渝中店/).tap()
  await page.getByRole('spinbutton').press('ArrowDown')
  await expect(page.getByRole('spinbutton')).toHaveAttribute('aria-valuetext', '仁济医院体检科')
  await button(page, '确定').tap()
  await expect(button(page, /月\d\d日/)).toHaveCount(4)
  await expect(page.getByRole('button', { pressed: true })).toHaveText(day, { useInnerText: true })

  await button(page, '去支付 300元').tap()
  await tapTwice(button(page, '支付宝'))
  const settled = page.waitForResponse(
    answer => answer.url().includes('/trades/') && answer.request().method() === 'POST',
  )
  await button(page, '确认支付').tap()
  await settled
  await button(page, '去支付 300元').tap()
  await button(page, '微信支付').tap()
  await expect(page.getByText('确认再次提交?')).toBeVisible()
  await button(page, '取消').tap()
  expect(ordered).toMatchObject([{ inspectcode: 'TJ02', areaid: 2, paytype: 'alipay' }])
  await back(page)
  await tab(page, '体检记录').tap()
  await expect(page.getByText('等待处理')).toHaveCount(3)
  await tab(page, '体检帮助').tap()
  await expect(page.frameLocator('iframe').getByText('预约流程')).toBeVisible()
})
