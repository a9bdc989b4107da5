import type { Page } from '@playwright/test'
import { expect, openFeature, pickPhoto, requestsTo, test, toast } from '../support/app'
import { busy, lost } from '../support/common'
import { field, menuItem, topButton } from '../support/find'
import { Phone } from '../support/phone'
import { drag, pullDown } from '../support/touch'
import { take } from '../support/way'

async function openEditor(page: Page, ...rows: string[]) {
  await openFeature(page, '公司设置')
  for (const name of rows) await page.getByRole('button', { name }).last().tap()
}

async function openAboutPage(page: Page) {
  await openEditor(page, '微网站联系我们页设置')
  await expect(page.getByText('顶部广告图')).toBeVisible()
}

async function openBlocks(page: Page) {
  await openAboutPage(page)
  await page.getByRole('button', { name: '微网站联系我们页设置' }).last().tap()
}

/** A page of the site, as a customer gets it now. */
async function visit(page: Page, name: string) {
  const site = await page.context().newPage()
  await site.goto(`/webapp/#/${name}/C1001/U1001`)
  return site
}

async function pickAndRetouch(page: Page) {
  await pickPhoto(page)
  await topButton(page, '完成').tap()
}

test('a block lands where it was dropped, also on the site, and goes back only when that fails', async ({
  page,
  service,
}) => {
  await service.next({ path: 'microsite/getAboutPageBlockList', status: 500 })
  await openBlocks(page)
  await expect(topButton(page, '请重试')).toBeVisible()
  await pullDown(page)
  const rows = page.getByText(/^(服务保障|我们擅长|联系我们)$/)
  async function expectOrder(...titles: string[]) {
    await expect(rows).toHaveText(titles)
    const site = await visit(page, 'about')
    await expect(site.getByRole('heading', { level: 2 })).toHaveText(titles)
    await site.close()
  }
  await expect(rows).toHaveCount(3)

  await drag(rows.nth(0), rows.nth(2))
  await expect(toast(page)).toHaveText('排序成功')
  await expectOrder('我们擅长', '联系我们', '服务保障')

  await service.next({ path: 'microsite/sortAboutPageBlock', ...busy })
  await drag(rows.nth(0), rows.nth(1))
  await expect(toast(page)).toHaveText('系统繁忙')
  await expectOrder('我们擅长', '联系我们', '服务保障')

  await drag(rows.nth(2), rows.nth(1))
  await expect(toast(page)).toHaveText('排序成功')
  await expectOrder('我们擅长', '服务保障', '联系我们')

  await service.next({ path: 'microsite/sortAboutPageBlock', ...lost })
  await drag(rows.nth(0), rows.nth(1))
  await expect(toast(page)).toContainText('没有收到结果')
  await expectOrder('服务保障', '我们擅长', '联系我们')
})

test('the contact page shows the items of a block in their new order, and no deleted block', async ({
  page,
}) => {
  await openBlocks(page)
  await take(page, '我们擅长')
  const items = page.getByText(/^(母婴护理|家常好饭|居家保洁)/)
  await drag(items.nth(2), items.nth(0))
  await expect(toast(page)).toHaveText('排序成功')
  await take(page, '返回', '编辑服务保障', '删 除', '确认')
  await expect(toast(page)).toHaveText('删除成功')

  const site = await visit(page, 'about')
  await expect(site.getByRole('heading', { level: 2 })).toHaveText(['我们擅长', '联系我们'])
  await expect(site.locator('.grid b')).toHaveText([/居家保洁/, /母婴护理/, /家常好饭/])
})

test('a new block gets items, whose picture outlasts a switch of the type', async ({
  page,
  service,
}) => {
  const saved = requestsTo(page, 'microsite/saveAboutPageBlockItem')
  await openBlocks(page)
  await topButton(page, '添加').tap()
  await field(page, '标题').fill('门店风采')
  await topButton(page, '保 存').tap()
  await topButton(page, '门店风采').tap()
  await expect(page.getByText('空空如也~')).toBeVisible()

  await topButton(page, '添加').tap()
  await page.getByText('未上传').last().tap()
  const uploaded = page.waitForResponse('**/store/**')
  await pickAndRetouch(page)
  await uploaded
  await expect(page.getByRole('img', { name: '正在上传' })).toBeHidden()
  await topButton(page, '保 存').tap()

  await topButton(page, '编辑图片').tap()
  await page.getByText('文字', { exact: true }).tap()
  await topButton(page, '保 存').tap()
  await expect(toast(page)).toHaveText('请输入文字')
  await page.getByRole('textbox').last().fill('不要这段')
  await page.getByText('图片', { exact: true }).tap()
  await topButton(page, '保 存').tap()
  await expect(topButton(page, '编辑图片')).toBeAttached()
  await expect.poll(() => saved).toHaveLength(2)
  expect(saved[1]).toEqual({ id: expect.any(Number), blockId: saved[0]?.blockId, type: 0 })
  const site = await visit(page, 'about')
  await expect(site.locator('section').last().locator('img')).toHaveAttribute(
    'src',
    `/files/${saved[0]?.data}`,
  )
  await site.close()

  await topButton(page, '编辑图片').tap()
  await service.next({ path: 'microsite/deleteAboutPageBlockItem', ...busy })
  for (const outcome of ['系统繁忙', '删除成功']) {
    await topButton(page, '删 除').tap()
    await topButton(page, '确认').tap()
    await expect(toast(page)).toHaveText(outcome)
  }
  await expect(page.getByText('空空如也~')).toBeVisible()
})

test('a banner is saved by "重新上传", whether its upload or its save failed', async ({
  page,
  service,
}) => {
  const saved = requestsTo(page, 'microsite/saveAboutPage')
  await openAboutPage(page)
  const choose = async (name: string) => {
    await page.getByRole('button', { name: '顶部广告图' }).tap()
    await menuItem(page, name).tap()
  }
  await service.next({ path: 'store', status: 500 })
  await choose('重新选择')
  await pickAndRetouch(page)
  await expect(toast(page)).toHaveText('顶部广告图Logo上传失败，请重新上传')

  await service.next({ path: 'microsite/saveAboutPage', ...busy })
  await choose('重新上传')
  await expect(toast(page)).toHaveText('系统繁忙')
  await choose('重新上传')
  await expect(toast(page)).toHaveText('保存成功')

  const site = await visit(page, 'about')
  await expect(site.locator('.banner img')).toHaveAttribute(
    'src',
    `/files/${saved[1]?.banner_image}`,
  )
})

test('an advertisement that is over comes back when its end is cleared, with its picture', async ({
  page,
}) => {
  const saved = requestsTo(page, 'advertisement/saveMicroSiteAdv')
  await openEditor(page, '微网站首页广告管理')
  const site = await visit(page, 'home')
  const shown = site.locator('.carousel figure')
  await expect(shown).toHaveCount(3)
  await page.bringToFront()
  await expect(page.getByText(/\d截止$/)).toBeVisible()

  await topButton(page, '编辑空调清洗季').tap()
  await expect(topButton(page, '保 存')).toBeDisabled()
  await page.getByRole('button', { name: '截止时间' }).tap()
  await page.getByRole('button', { name: /清/ }).last().tap()
  await topButton(page, '保 存').tap()
  await expect(toast(page)).toHaveText('保存成功')
  expect(saved).toEqual([{ id: 4, title: '空调清洗季', subtitle: '第二台半价' }])
  await expect(page.getByText(/\d截止$/)).toHaveCount(0)

  await site.reload()
  await expect(shown.nth(3).locator('img')).toHaveAttribute('src', '/files/bills/cooling.svg')
})

test('advertisements stand on the site in their new order, without a deleted one, and with the second slot', async ({
  page,
}) => {
  await openEditor(page, '微网站首页广告管理')
  const site = await visit(page, 'home')
  const shown = site.locator('figure b')
  await expect(shown).toHaveText([
    '月嫂档期开放预约',
    '全屋深度保洁',
    '老人居家陪护',
    '老客户推荐有礼',
  ])
  await page.bringToFront()
  const row = (title: string) => topButton(page, `编辑${title}`)
  await drag(row('老人居家陪护'), row('月嫂档期开放预约'))
  await expect(toast(page)).toHaveText('排序成功')
  await take(page, '编辑全屋深度保洁', '删 除', '确认')
  await expect(toast(page)).toHaveText('删除成功')
  await expect(row('全屋深度保洁')).toBeHidden()

  await take(page, '返回', '微网站首页第二广告位')
  await field(page, '标题').fill('推荐好友，送保洁')
  await take(page, '保 存')
  await expect(toast(page)).toHaveText('保存成功')
  await site.reload()
  await expect(shown).toHaveText(['老人居家陪护', '月嫂档期开放预约', '推荐好友，送保洁'])
  await expect(site.locator('aside img')).toHaveAttribute(
    'src',
    '/files/scenes/red-wrapped-gift.svg',
  )
})

for (const change of ['title', 'place'] as const) {
  test(`an advertisement that a colleague has deleted goes once the service has refused a new ${change}`, async ({
    page,
    service,
  }) => {
    await openEditor(page, '微网站首页广告管理')
    const row = (title: string) => topButton(page, `编辑${title}`)
    await expect(row('全屋深度保洁')).toBeVisible()
    const { list } = await service.call('advertisement/getMicroSiteAdvList', {}, 'U1001')
    const { id } = list.find(({ title }: { title: string }) => title === '全屋深度保洁')
    await service.call('advertisement/deleteMicroSiteAdv', { id }, 'U1001')
    if (change === 'title') {
      await take(page, '编辑全屋深度保洁')
      await field(page, '标题').fill('春季保洁')
      await take(page, '保 存')
    } else await drag(row('全屋深度保洁'), row('月嫂档期开放预约'))
    await expect(toast(page)).toHaveText('记录不存在或已被删除')
    if (change === 'title') await take(page, '返回')
    await expect(row('老人居家陪护')).toBeVisible()
    await expect(row('全屋深度保洁')).toBeHidden()
  })
}

test('the link arrives whole in a text message', async ({ page, address }) => {
  const phone = new Phone(page, 'android', new URL(address).origin)
  await phone.switchOn()
  await openFeature(page, '微网站')
  await expect(page.locator('iframe')).toHaveAttribute('src', /#\/home\/C1001\/U1001\?app=/)
  await topButton(page, '分享').tap()
  await topButton(page, '短信').tap()
  await expect(toast(page)).toHaveText('发送短信成功')

  const [{ url } = {}] = phone.callsTo('AppLauncher.openUrl')
  expect(new URL(String(url)).searchParams.get('body')).toBe(
    `推荐一家不错的家政公司，和悦家政，地址在重庆市渝中区中山三路131号，电话是13800000001，我们一直在他们家找阿姨，阿姨很棒，服务靠谱！${address}webapp/#/home/C1001/U1001`,
  )
})
