import type { Page } from '@playwright/test'
import { firstPerson } from '../screens/screen'
import {
  expect,
  holdBack,
  type LocalService,
  openFeature,
  openHome,
  pickPhoto,
  requestsTo,
  test,
  toast,
} from '../support/app'
import { busy, chooseFromMenu, clipboard, lost, openModule } from '../support/common'
import { field, heading, inFront, menuItem, tab, topButton, topButtonWith } from '../support/find'
import { pullDown } from '../support/touch'
import { feature, take } from '../support/way'

const header = (page: Page) => page.getByRole('region', { name: '客户' })
const follows = (page: Page) => page.getByRole('article')

async function openCustomers(page: Page) {
  await openHome(page)
  await openModule(page, '客户')
}

/** Enters a customer with this much known, and finds them in the list. */
async function findCustomer(page: Page, service: LocalService, known: object = {}) {
  const { unicode } = await service.call('customer/saveinfo', {
    customername: '欧阳女士',
    mobile: '15400001111',
    mobilebak: '15400002222',
    employ: (await service.call('customer/detail', { id: 'K10001' })).employ,
    sourcecode: '1',
    ...known,
  })
  await openCustomers(page)
  await page.getByRole('searchbox').fill('欧阳')
  return unicode
}

test('filters add up, and a second page that failed comes with the same ones', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'customer/customerlist')
  await openCustomers(page)
  await expect(topButtonWith(page, /待跟进 \d+/)).toBeVisible()
  expect(sent).toEqual([{ page: 1, limit: 10, sorttype: 'updatetime', customerstatus: 0 }])

  await topButton(page, '全部需求').tap()
  await page.getByRole('menuitemradio', { name: '全部需求', checked: true }).tap()
  for (const [shown, tag] of [
    ['全部标签', '预算充足'],
    ['预算充足', '高意向'],
  ] as const) {
    await page.getByRole('button', { name: shown, exact: true }).tap()
    await page.getByRole('menuitemradio', { name: tag }).tap()
  }
  await expect.poll(() => sent.map(({ tagcode }) => tagcode)).toEqual([undefined, '3', '3,1'])
  await topButtonWith(page, '排序：刚更新').tap()
  await topButtonWith(page, /已签约 \d+/).tap()
  const asked = { limit: 10, sorttype: 'createtime', customerstatus: 9, tagcode: '3,1' }
  await expect.poll(() => sent.at(-1)).toEqual({ ...asked, page: 1 })
  await expect(page.locator('[data-index="0"]')).toContainText('已签约')

  await service.next({ path: 'customer/customerlist', ...busy })
  await page.locator('[data-index="9"]').scrollIntoViewIfNeeded()
  await topButtonWith(page, '请重试').tap()
  await expect(page.locator('[data-index="10"]')).toBeAttached()
  expect(sent.at(-1)).toEqual({ ...asked, page: 2 })
})

test('an emergency number that could not be fetched dials nobody, and is offered again', async ({
  page,
  context,
  service,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  const views = requestsTo(page, 'baseinfo/phoneview')
  await findCustomer(page, service)
  async function callEmergency() {
    await topButtonWith(page, '打电话 给欧阳女士').tap()
    await menuItem(page, '拨打紧急电话').tap()
  }
  // A browser has no dialler: the number is copied.
  const dialled = () => clipboard(page)

  await page.evaluate(() => navigator.clipboard.writeText('nobody'))
  await service.next({ path: 'baseinfo/phoneview', ...busy })
  await callEmergency()
  await expect(toast(page)).toHaveText('系统繁忙')
  expect(await dialled()).toBe('nobody')

  for (const _ of ['fetched', 'known']) {
    await page.evaluate(() => navigator.clipboard.writeText(''))
    await callEmergency()
    await expect.poll(dialled).toBe('15400002222')
  }
  expect(views.map(({ urgent }) => urgent)).toEqual([1, 1])
})

test('a signed customer who is edited and saved untouched is as before', async ({
  page,
  service,
}) => {
  const id = await findCustomer(page, service, {
    customerstatus: 9,
    agemin: 0,
    agemax: 50,
    familynum: 12,
    experience: 0,
    cardprovinceid: 510000,
    cardcityid: 0,
    cardimg: 'icons/identification-card.svg',
    provinceid: 500000,
    address: '民生路1号',
    geolng: '106.55',
    geolat: '29.56',
  })
  const { updatetime, ...before } = await service.call('customer/detail', { id })
  await topButtonWith(page, /已签约 1$/).tap()
  await service.next({ path: 'customer/detail', ...busy })
  await page.getByRole('button', { name: '欧阳女士', exact: true }).tap()
  await topButtonWith(page, '请重试').tap()

  await chooseFromMenu(page, '编辑')
  await expect(field(page, '电话')).toHaveAttribute('placeholder', '154****1111')
  await expect(page.getByRole('button', { name: '经验要求', exact: true })).toBeAttached()
  await field(page, '电话').fill('139')
  await field(page, '电话').fill('')
  await topButtonWith(page, '保 存').tap()
  await expect(header(page)).toContainText('已签约')
  expect(await service.call('customer/detail', { id })).toMatchObject(before)

  await chooseFromMenu(page, '编辑')
  await field(page, '姓名').fill('欧阳太太')
  await topButtonWith(page, '休息时间').tap()
  await field(page, '休息时间').fill('周日休息')
  await topButtonWith(page, '保 存').tap()
  await expect(header(page)).toContainText('欧阳太太')
  await tab(page, '用工情况').tap()
  await expect(page.getByText('周日休息')).toBeVisible()
})

test('what is emptied in the form of a customer stays empty', async ({ page, service }) => {
  const demands = { livetype: 2, sex: 2, agemin: 30, agemax: 40, wagemin: 5000, wagemax: 7000 }
  const id = await findCustomer(page, service, {
    ...demands,
    areanum: 90,
    familynum: 4,
    prechildbirth: '2099-12-31',
  })
  await page.getByRole('button', { name: '欧阳女士', exact: true }).tap()
  await chooseFromMenu(page, '编辑')
  for (const row of ['年龄要求', '是否住家', '月工资范围', '家庭成员数量', '预产期']) {
    await topButtonWith(page, new RegExp(`^${row}`)).tap()
    await topButton(page, '清空').tap()
    await expect(page.getByRole('dialog')).toBeHidden()
  }
  await topButton(page, '女').tap()
  await field(page, '房屋面积(平米)').fill('')
  await topButtonWith(page, '保 存').tap()
  await expect(header(page)).toBeVisible()
  expect(await service.call('customer/detail', { id })).toMatchObject({
    ...{ livetype: 0, sex: 0, agemin: 0, agemax: 99999999, wagemin: 0, wagemax: 99999999 },
    ...{ areanum: 0, familynum: 0, prechildbirth: '' },
  })
})

test('a new customer with a new source and an identity card that is read from its photo', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'customer/saveinfo')
  await openCustomers(page)
  await topButtonWith(page, '新录 客户').tap()
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('请选择需求')

  await topButtonWith(page, '请输选择需求').tap()
  await page.getByRole('dialog').getByRole('button', { name: '月嫂' }).tap()
  await topButtonWith(page, '确定').tap()
  await topButtonWith(page, '请选择来源').tap()
  await topButtonWith(page, '添加').tap()
  await field(page, '请输入自定义来源名称').fill('电梯广告')
  await topButtonWith(page, '确认').tap()
  await expect(topButtonWith(page, /来源.*电梯广告/)).toBeVisible()
  await field(page, '姓名').fill('何女士')
  await field(page, '电话').fill('15400003333')

  await topButtonWith(page, '身份证').tap()
  const card = page.getByRole('group', { name: '身份证' })
  await card.getByRole('button', { name: '身份证', exact: true }).tap()
  // Read as one of 18 digits, this one of 15 would give the year 4901.
  await field(page, '请输入客户身份证号').fill('510623490101100')
  await topButtonWith(page, '确认').tap()
  await expect(card.getByRole('button', { name: '生日', exact: true })).toBeVisible()

  // Reading takes its time.
  await service.next({ path: 'ai/ocr', delay: 4000 })
  await card.getByRole('button').first().tap()
  await pickPhoto(page)
  await topButtonWith(page, '完成').tap()
  await expect(card).toContainText('四川省德阳市', { timeout: 30_000 })

  await service.next({ path: 'customer/saveinfo', ...busy })
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await topButtonWith(page, '保 存').tap()
  await expect(page.getByText('何女士电梯广告 | 月嫂')).toBeVisible()
  expect(sent.at(-1)).toMatchObject({
    customerstatus: 0,
    cardname: '何春兰',
    birthday: '1978-06-15',
    cardcityid: 510600,
    cardimg: expect.stringContaining('company/'),
  })
})

test('a source that a colleague has made meanwhile is not made again', async ({
  page,
  service,
}) => {
  const sources = requestsTo(page, 'baseinfo/sourceadd')
  await openCustomers(page)
  await take(page, /^新录 客户/, /^来源/)
  await expect(topButtonWith(page, '添加')).toBeVisible()
  await service.call('baseinfo/sourceadd', { sourcename: '同城直播' })
  await take(page, /添加/)
  await field(page, '请输入自定义来源名称').fill('同城直播')
  await topButtonWith(page, '确认').tap()
  await expect(topButtonWith(page, /来源.*同城直播/)).toBeVisible()
  expect(sources).toEqual([])
})

test('a follow-up outlasts a failure, and its status holds in header, photos and list', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'customer/contactsave')
  await findCustomer(page, service)
  await page.getByRole('button', { name: '欧阳女士', exact: true }).tap()
  async function pickStatus(name: string) {
    await topButton(page, '待跟进').tap()
    await page.getByRole('menuitemradio', { name }).tap()
  }

  await service.next({ path: 'customer/contactsave', ...busy, times: 2 })
  await pickStatus('暂停中')
  await expect(toast(page)).toHaveText('系统繁忙')
  await expect(header(page)).toContainText('待跟进')

  await topButtonWith(page, '添加跟进记录').tap()
  // Also without another status the keyboard comes back.
  await pickStatus('待跟进')
  await expect(field(page, '添加跟进记录(必填)')).toBeFocused()
  await pickStatus('已面试')
  await page.keyboard.type('约了周六面试')
  await topButtonWith(page, '发送').tap()
  await topButtonWith(page, '约了周六面试').tap()
  await page.keyboard.type('。')
  await topButtonWith(page, '发送').tap()
  await expect(follows(page)).toHaveText([/约了周六面试。已面试/])
  await expect(header(page)).toContainText('已面试')
  await expect(topButtonWith(page, '添加跟进记录')).toBeVisible()

  await topButtonWith(page, '更多操作').tap()
  await service.next({ path: 'customer/contactsave', ...busy })
  await topButtonWith(page, '添加照片').tap()
  await pickPhoto(page)
  await expect(toast(page)).toHaveText('系统繁忙')
  await topButtonWith(page, '更多操作').tap()
  await topButtonWith(page, '添加照片').tap()
  await pickPhoto(page)
  await expect(follows(page).first().getByRole('button', { name: '图片' })).toBeVisible()
  // A status travels only when it was picked.
  expect(sent.at(-1)).toEqual({
    customerid: expect.anything(),
    type: 1,
    comment: expect.anything(),
  })

  await page.goBack()
  await expect(page.getByText('线索详情')).toBeHidden()
  await expect(topButtonWith(page, /已面试 1$/)).toBeVisible()
  await expect(page.getByText('空空如也~')).toBeVisible()
})

test('photos for a follow-up outlast a failed upload, a refusal and a lost answer', async ({
  page,
  service,
}) => {
  await findCustomer(page, service)
  await take(page, '欧阳女士', '更多操作')
  await service.next({ path: 'store', status: 403 })
  await service.next({ path: 'customer/contactsave', ...busy })
  await service.next({ path: 'customer/contactsave', status: 500 })
  await take(page, '添加照片')
  const picture = 'src/widgets/share/home.png'
  const release = await holdBack(page, '**/store/**')
  await pickPhoto(page, [picture, picture])
  await expect(page.getByText('正在上传第1张图片...')).toBeVisible()
  await expect(page.getByText('2张照片待发送')).toBeHidden()
  release()
  for (const failure of ['上传图片失败!', '系统繁忙', /没有收到结果/]) {
    await expect(toast(page)).toHaveText(failure)
    await take(page, '重新发送')
  }
  await topButton(page, '确认').tap()
  await expect(follows(page)).toHaveCount(1)
  await expect(follows(page).getByRole('button', { name: '图片' })).toHaveCount(2)
  await expect(topButton(page, '重新发送')).toBeHidden()
})

test('photos that may have been posted are not posted again with those that were picked later', async ({
  page,
  service,
}) => {
  await findCustomer(page, service)
  await take(page, '欧阳女士')
  for (const [fault, failure] of [
    [{ path: 'customer/contactsave', ...lost }, /没有收到结果/],
    [{ path: 'store', status: 403 }, '上传图片失败!'],
  ] as const) {
    await service.next(fault)
    await take(page, '更多操作', '添加照片')
    await pickPhoto(page)
    await expect(toast(page)).toHaveText(failure)
  }
  await take(page, '重新发送')
  await topButton(page, '取消').tap()
  await expect(follows(page)).toHaveCount(2)
  await expect(follows(page).getByRole('button', { name: '图片' })).toHaveCount(2)
  await expect(page.getByText('1张照片待发送')).toBeVisible()
})

test('a follow-up that got no answer can still be sent', async ({ page, service }) => {
  await findCustomer(page, service)
  await page.getByRole('button', { name: '欧阳女士', exact: true }).tap()
  await topButtonWith(page, '添加跟进记录').tap()
  await page.keyboard.type('约了周六面试')
  await service.next({ path: 'customer/contactsave', status: 500 })
  await topButtonWith(page, '发送').tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await topButtonWith(page, '约了周六面试').tap()
  await topButtonWith(page, '发送').tap()
  await topButtonWith(page, '确认').tap()
  await expect(follows(page)).toHaveText([/约了周六面试/])
})

test('a new tag is made once though two saves failed, and a deleted customer is gone', async ({
  page,
  service,
}) => {
  const added = requestsTo(page, 'baseinfo/tagadd')
  const details = requestsTo(page, 'customer/detail')
  await findCustomer(page, service)
  await page.getByRole('button', { name: '欧阳女士', exact: true }).tap()
  await topButtonWith(page, '添加标签').tap()
  await topButtonWith(page, '高意向').tap()
  await field(page, '标签名称').fill(' 三胎 ')
  await service.next({ path: 'baseinfo/tagadd', ...lost })
  await topButtonWith(page, '保存').tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await service.next({ path: 'customer/settag', ...busy })
  await take(page, '保存', '确认')
  await expect(toast(page)).toHaveText('系统繁忙')
  await topButtonWith(page, '保存').tap()
  await expect(header(page)).toContainText('高意向三胎')
  expect(added).toEqual([{ type: 0, tagname: '三胎' }])

  // The list has followed that save, so what it shows in the end comes from the deletion alone.
  await page.goBack()
  await expect(page.locator(inFront)).toContainText('三胎')
  await page.getByRole('button', { name: '欧阳女士', exact: true }).tap()
  await expect(header(page)).toContainText('高意向三胎')
  const known = details.length
  await chooseFromMenu(page, '删除客户')
  await topButtonWith(page, '确认').tap()
  await expect(toast(page)).toHaveText('删除成功')
  await expect(page.getByText('线索详情')).toBeHidden()
  await expect(page.getByText('空空如也~')).toBeVisible()
  // Nobody asks for what is gone.
  expect(details).toHaveLength(known)
})

test('two people change the tags of one customer, and both changes stay', async ({
  page,
  service,
}) => {
  const { list } = await service.call('baseinfo/taglist', {})
  const [kept, mine, theirs, added] = list
  const codes = (...tags: { code: string }[]) => tags.map(({ code }) => code).join()
  const id = await findCustomer(page, service)
  await service.call('customer/settag', { id, tagcode: codes(kept, mine, theirs) })
  await page.getByRole('button', { name: '欧阳女士', exact: true }).tap()
  await take(page, new RegExp(mine.tagname), mine.tagname, added.tagname)
  const fresh = await service.call('baseinfo/tagadd', { type: 0, tagname: '三胎' })
  await service.call('customer/settag', { id, tagcode: codes(kept, mine, fresh) })
  await take(page, '保存')
  await expect(header(page)).toContainText(`${kept.tagname}三胎${added.tagname}`)
  expect(await service.call('customer/detail', { id })).toMatchObject({
    tagcode: codes(kept, fresh, added),
  })
})

test('tags that are changed back after a save without an answer are saved as they were', async ({
  page,
  service,
}) => {
  const { list } = await service.call('baseinfo/taglist', {})
  const [stored, other] = list
  const id = await findCustomer(page, service)
  await service.call('customer/settag', { id, tagcode: stored.code })
  await take(page, '欧阳女士', new RegExp(stored.tagname), stored.tagname, other.tagname)
  await service.next({ path: 'customer/settag', ...lost })
  await take(page, '保存')
  await expect(toast(page)).toContainText('没有收到结果')
  await take(page, stored.tagname, other.tagname, '保存')
  await expect(page.getByRole('heading', { name: '添加标签' })).toBeHidden()
  expect(await service.call('customer/detail', { id })).toMatchObject({ tagcode: stored.code })
})

test('only an administrator is offered to delete a customer', async ({ page }) => {
  await openHome(page, '13800000002')
  await openModule(page, '客户')
  await page
    .getByRole('button', { name: /^.{1,2}(先生|女士)$/ })
    .first()
    .tap()
  await page.getByRole('button', { name: '更多', exact: true }).tap()
  await expect(page.getByRole('menuitem')).toHaveText(['编辑', '修改紧急程度', '客户资料修改记录'])
})

test('a customer marked as urgent is among those that cannot wait', async ({ page, service }) => {
  await findCustomer(page, service)
  await take(page, '欧阳女士', '更多', '修改紧急程度', '置顶', '保存')
  await expect(toast(page)).toHaveText('修改成功')
  await page.goto('/')
  await take(page, ...feature('紧急推荐'), '客户')
  await expect(page.getByRole('article').filter({ hasText: '[置顶]欧阳女士' })).toBeVisible()
})

test('a complaint about the auntie of a contract is followed up, closed, and then among the closed ones', async ({
  page,
}) => {
  await openFeature(page, '合同管理')
  await take(page, /^客户：陈女士\(养老护理员/, '换人/费用', '更多', '添加投诉', '卫生习惯')
  await field(page, '备注').fill('炒菜总是太咸')
  await take(page, '投 诉')
  await expect(toast(page)).toHaveText('投诉成功')

  const complaint = topButtonWith(page, '炒菜总是太咸')
  await page.goto('/')
  await take(page, ...feature('异常客户'))
  await expect(complaint).toContainText(/客户：陈女士.*投诉原因：卫生习惯/)
  await complaint.tap()
  await topButtonWith(page, '处 理').tap()
  await topButtonWith(page, '继续跟进').tap()
  await expect(toast(page)).toHaveText('请输入处理备注')
  await field(page, '处理备注').fill('已联系阿姨')
  await topButtonWith(page, '继续跟进').tap()
  await expect(page.getByRole('main').last()).toContainText(/正在处理.*已联系阿姨/)

  await topButtonWith(page, '处 理').tap()
  await field(page, '处理备注').fill('客户已谅解')
  await topButtonWith(page, '投诉处理完结').tap()
  await topButtonWith(page, '确认').tap()
  await expect(page.getByText('处理完毕')).toBeVisible()
  await expect(topButtonWith(page, '处 理')).toBeHidden()

  await page.goBack()
  await expect(topButtonWith(page, 'HT000002')).toBeVisible()
  await expect(complaint).toBeHidden()
  await tab(page, '已完结').tap()
  await expect(complaint).toContainText('客户已谅解')
})

test('who is signed for a contract has the status that the service gives with it', async ({
  page,
  service,
}) => {
  const customerid = await findCustomer(page, service)
  await take(page, '欧阳女士', '添加 合同')
  await field(page, '客户手机').fill('15400001111')
  await take(page, /^合同类型/, '月嫂', '确定', /^服务人员/, firstPerson)
  await field(page, '阿姨工资(元/月)').fill('6000')
  await field(page, '月工作天数').fill('26')
  await take(page, /^合同期限/, '确定')
  // The service may do this by itself, with the save.
  const signed = { customerid, type: 0, customerstatus: 9, comment: '已签约' }
  await service.call('customer/contactsave', signed)
  await take(page, '保 存')
  await expect(header(page)).toContainText('已签约')
})

test('an auntie whom a customer complains of is marked in the list that led to her', async ({
  page,
  service,
}) => {
  const { auntielist } = await service.call('contract/detail', { unicode: 'H10002' })
  const [{ username, auntieunicode: unicode }] = auntielist
  await openHome(page)
  await openModule(page, '阿姨')
  await page.getByRole('searchbox').fill(username)
  await take(page, '搜索', username, '资金/合同', /^上下户时间/, '换人/费用', '更多', '添加投诉')
  await page.getByRole('menuitem').first().tap()
  await take(page, '卫生习惯')
  // Only the service sets this mark.
  await service.call('auntie/seturgentstatus', { unicode, urgentstatus: 999 })
  await take(page, '投 诉')
  await expect(toast(page)).toHaveText('投诉成功')
  for (const title of ['资金合同', '简历']) {
    await page.goBack()
    await expect(heading(page, title)).toBeVisible()
  }
  await page.goBack()
  await expect(page.getByRole('article').first()).toContainText('[投诉]')
})

test('on a short phone the header makes room for what is read below it', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await openCustomers(page)
  await take(page, /女士|先生/)
  const call = header(page).getByRole('button', { name: '打电话' })
  await expect(call).toBeInViewport()
  // Without the header there is room for all of them, and it stays away all the same.
  await follows(page).last().scrollIntoViewIfNeeded()
  await expect(call).not.toBeInViewport()
  await take(page, '用工情况')
  await expect(call).toBeInViewport()
  await page.getByText('房屋面积').scrollIntoViewIfNeeded()
  await expect(call).not.toBeInViewport()
  await page.getByText('月工资范围').scrollIntoViewIfNeeded()
  await pullDown(page)
  await expect(call).toBeInViewport()
})

test('beside a long name a customer can still be called', async ({ page, service }) => {
  await findCustomer(page, service, { customername: '欧阳女士解放碑写字楼二十三楼找住家保姆' })
  await take(page, /欧阳女士/)
  await expect(header(page).getByRole('button', { name: '打电话' })).toBeInViewport({ ratio: 1 })
})

test('on a tablet the menu of states opens at its button', async ({ page }) => {
  await page.setViewportSize({ width: 768, height: 1024 })
  await openCustomers(page)
  await take(page, /女士|先生/)
  const state = topButton(page, '待跟进')
  const { x } = (await state.boundingBox()) ?? {}
  await state.tap()
  await expect.poll(async () => (await page.getByRole('menu').boundingBox())?.x).toBe(x)
})
