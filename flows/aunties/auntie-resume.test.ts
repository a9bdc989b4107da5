import type { Page } from '@playwright/test'
import { expect, openHome, requestsTo, signIn, test, toast } from '../support/app'
import { chooseFromMenu, clipboard, openModule, stayAway } from '../support/common'
import { tab } from '../support/find'
import { take } from '../support/way'

test.use({ permissions: ['clipboard-read', 'clipboard-write'] })

/** One of the demonstration data, with every section filled. */
const unicode = 'Y10002'
const name = '魏春梅'

const resume = (page: Page) => page.frameLocator('iframe').getByRole('article')
const weChat = (page: Page) => page.getByRole('dialog', { name: /^微信：/ })

async function call(page: Page, whom: string | RegExp) {
  await take(page, '电话')
  await page.getByText(whom).tap()
}

async function openResume(page: Page, user?: string, auntie = name) {
  await openHome(page, user)
  await openModule(page, '阿姨')
  await page.getByPlaceholder('请输入姓名或者手机号').fill(auntie)
  await page.getByRole('article').filter({ hasText: auntie }).first().tap()
  await expect(resume(page).getByRole('heading', { level: 1 })).toContainText(auntie)
}

test('the resume shows an edit, and the new number is the one that is dialled', async ({
  page,
}) => {
  await openResume(page)
  await call(page, '拨打阿姨电话')
  await expect(toast(page)).toContainText('手机号已复制')

  await take(page, '编辑')
  await page.getByRole('textbox', { name: '电话', exact: true }).fill('15400001234')
  await tab(page, '个人资料').tap()
  await page.getByRole('textbox', { name: /一句话简介/ }).fill('会做<b>川菜</b>')
  await take(page, '下一步', '完 成')
  await expect(resume(page)).toContainText('会做<b>川菜</b>')
  await call(page, '拨打阿姨电话')
  await expect.poll(() => clipboard(page)).toBe('15400001234')

  await chooseFromMenu(page, '阿姨资料修改记录')
  await expect(page.getByText('修改个人资料')).toBeVisible()
})

test('who has the link learns nothing that is for the agency alone', async ({ page, service }) => {
  const secrets = { interalcomment: '爱迟到', curaddress: '重庆市江北区建新东路8号' }
  await service.call('auntie/savepersoninfo', { unicode, ...secrets })
  await service.call('auntie/saveimginfo', { unicode, url: 'photos/key.png', imgtype: 2 })
  const { cardid } = await service.call('auntie/detail', { unicode })
  const { phone } = await service.call('baseinfo/phoneview', { usertype: 0, usercode: unicode })

  const told = await (await page.request.get(`/webapp/data/auntie/${unicode}/C1001/U1001`)).text()
  expect(told).toContain('重庆市江北区')
  for (const secret of ['爱迟到', '建新东路', 'key.png', cardid, phone]) {
    expect(told).not.toContain(secret)
  }

  await service.call('auntie/delauntie', { unicode }, 'U1001')
  await page.goto(`/webapp/#/auntie/detail/${unicode}/C1001/U1001`)
  await expect(page.getByRole('heading')).toHaveText('内容不存在或已被删除')
})

test('a number is asked for once, and not at all past the quota of the day', async ({
  page,
  service,
}) => {
  const views = requestsTo(page, 'baseinfo/phoneview')
  await openResume(page, '13800000002')
  await call(page, /^拨打丈夫.+的电话$/)
  await expect.poll(() => clipboard(page)).toMatch(/^154\d{8}$/)
  await chooseFromMenu(page, '在微网站显示')
  await expect(toast(page)).toHaveText('微网站显示成功')
  const { list } = await service.call('baseinfo/phonelist', {})
  expect(list[0]).toMatchObject({ viewtype: 0, unicode })

  // The same user looks on another phone until the service refuses.
  const view = () => service.call('baseinfo/phoneview', { usertype: 0, usercode: unicode })
  while ((await view())?.phone);
  await call(page, '拨打紧急电话')
  await expect(toast(page)).toContainText('今日可查看的电话数已用完')
  await call(page, /^拨打丈夫/)
  await expect(toast(page)).toContainText('手机号已复制')
  expect(views.map(({ usertype, urgent }) => [usertype, urgent])).toEqual([
    [2, 0],
    [0, 1],
  ])

  await take(page, '更多')
  await expect(page.getByRole('menuitem').last()).toHaveText('修改紧急程度')
})

test('a reason leaves alone the status that a colleague has given her meanwhile', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'auntie/setauntiestatus')
  await openResume(page)
  await chooseFromMenu(page, '修改阿姨状态')
  const theirs = { unicode, auntiestatus: 3, comment: '同事写的' }
  await service.call('auntie/setauntiestatus', theirs)
  await page.getByRole('textbox', { name: '原因' }).fill('家里有事')
  await take(page, '保存')
  await expect(toast(page)).toHaveText('修改成功')
  expect(sent).toEqual([{ ...theirs, comment: '家里有事' }])
})

test('who has been put on the blacklist meanwhile leaves it only with a reason', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'auntie/setauntiestatus')
  await openResume(page)
  await chooseFromMenu(page, '修改阿姨状态')
  await take(page, /^状态/)
  await page.getByRole('spinbutton').press('ArrowDown')
  await take(page, '确定')
  await service.call('auntie/setauntiestatus', { unicode, auntiestatus: -1, comment: '偷拿东西' })
  for (const refusal of ['阿姨已被列入黑名单，请核对后再保存', '请填写原因']) {
    await take(page, '保存')
    await expect(toast(page)).toHaveText(refusal)
  }
  expect(sent).toEqual([])
  await page.getByRole('textbox', { name: '原因' }).fill('误会')
  await take(page, '保存')
  await expect(toast(page)).toHaveText('修改成功')
  expect(sent).toMatchObject([{ comment: '误会' }])
})

test('a deleted auntie is gone from all three tabs', async ({ page, service }) => {
  const own = '欧阳删删'
  // Who signs up through a user's link is among that user's own.
  await page.request.post('/webapp/data/join/U1001/C1001', { data: { name: own, mobile: '' } })
  await openResume(page, undefined, own)
  await chooseFromMenu(page, '收藏阿姨')
  await expect(toast(page)).toHaveText('收藏成功')
  await take(page, '返回')
  // Also in the tabs that are out of sight.
  const row = page.locator('article', { hasText: own })
  const tabs = page.getByRole('tab')
  for (const place of [1, 2]) {
    await tabs.nth(place).tap()
    await expect(row).toHaveCount(place + 1)
  }

  await row.last().tap()
  await service.next({ path: 'auntie/delauntie', code: 0, msg: '稍后再试' })
  for (const outcome of ['稍后再试', '删除成功']) {
    await chooseFromMenu(page, '删除阿姨')
    await take(page, '确认')
    await expect(toast(page)).toHaveText(outcome)
  }
  for (const place of [1, 0]) {
    await expect(row).toHaveCount(place + 1)
    await tabs.nth(place).tap()
  }
  await expect(row).toHaveCount(0)
})

test('link and cards share one entry, and a photo that does not load stops no card', async ({
  page,
  service,
}) => {
  await service.call('auntie/saveimginfo', { unicode, avatar: 'lost/portrait.jpg' })
  const entries = requestsTo(page, 'auntie/sharehistory')
  await openResume(page)
  await take(page, '分享', '微信好友')
  await expect(weChat(page)).toContainText(/\/auntie\/detail\/Y10002\/C1001\/U1001\?historyid=\d+/)
  await take(page, '拒绝')
  await expect(toast(page)).toHaveText('分享失败, 请使用其他方式分享!')
  expect(await clipboard(page)).toContain(name)

  await service.next({ path: 'auntie/worklist', code: 0, msg: '稍后再试' })
  await take(page, /^分享名片到\s微信好友$/)
  await expect(toast(page)).toHaveText('稍后再试')

  const pictures = new Set<string | null>()
  for (const answer of ['拒绝', '接受']) {
    await page.getByRole('switch').tap()
    await take(page, /^分享名片到\s微信朋友圈$/)
    const picture = weChat(page).locator('img')
    await expect(picture).toHaveJSProperty('naturalHeight', 1800)
    await expect(picture).toHaveJSProperty('naturalWidth', 1125)
    pictures.add(await picture.getAttribute('src'))
    await take(page, answer)
  }
  await expect(page.getByRole('switch')).toBeHidden()
  expect(pictures.size).toBe(2)
  expect(entries).toHaveLength(1)
})

test('a card that was in sight when the token ended is still sent with its photo', async ({
  page,
  service,
}) => {
  await openResume(page)
  await take(page, '分享', /^点击预览阿姨名片/)
  const photo = page.getByRole('dialog', { name: '分享' }).locator('img').first()
  await expect(photo).toHaveAttribute('src', /^blob:/)
  await service.next({ path: 'auntie/simpledetail', code: 401, msg: '登录已失效' })
  await take(page, '微信好友')
  await signIn(page)
  await expect(photo).toBeVisible()
  const isThere = photo.evaluate(({ src }: HTMLImageElement) => fetch(src).then(({ ok }) => ok))
  expect(await isThere).toBe(true)
})

test('an outside schedule is added, saved untouched and deleted, and money is booked', async ({
  page,
  service,
}) => {
  const period = { stime: '2031-02-03', etime: '2032-05-06' }
  const schedule = { auntieunicode: unicode, customername: '周女士', employ: 'E1003', ...period }
  Object.assign(schedule, await service.call('contract/outsave', schedule))
  await openResume(page)
  await take(page, '资金/合同', '添加外部档期', '保 存')
  await expect(toast(page)).toHaveText('请选择合同期限')
  await page.getByPlaceholder('请输入客户姓名').fill('钱先生')
  await page.getByPlaceholder('请输入客户手机').fill('15400000009')
  await take(page, /服务类型/, '月嫂', '确定', /合同期限/, '确定')
  await service.next({ path: 'contract/outsave', code: 0, msg: '稍后再试' })
  await take(page, '保 存')
  await expect(toast(page)).toHaveText('稍后再试')
  await take(page, '保 存', /周女士.*外部档期/)

  const saves = requestsTo(page, 'contract/outsave')
  await take(page, '保存档期')
  await expect(toast(page)).toHaveText('档期修改成功')
  expect(saves).toEqual([schedule])
  await expect(page.getByRole('button', { name: /月嫂.*钱先生.*外部档期/ })).toBeVisible()

  await take(page, /钱先生/, '删除档期')
  await expect(toast(page)).toHaveText('档期删除成功')
  await expect(page.getByText('钱先生')).toHaveCount(0)

  await take(page, '向阿姨支出', '付款')
  await expect(page.getByRole('article').filter({ hasText: `向阿姨(${name})支出` })).toBeVisible()
})

test('what a colleague has paid an auntie meanwhile is there after a long absence', async ({
  page,
  service,
}) => {
  await page.clock.install()
  await openResume(page)
  const listed = page.waitForResponse('**/finance/paylist')
  await take(page, '资金/合同')
  await listed
  const wage = { inout: 2, type: 1, typecode: '1016', accountcode: 'A1002', totalmoney: 4321.09 }
  await service.call('finance/pay', { ...wage, unicode }, 'U1001')
  await stayAway(page, 10)
  await expect(page.getByText(/4321.09/)).toBeVisible()
})
