import type { Page } from '@playwright/test'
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
import { openModule } from '../support/common'
import { menuItem, topButtonWith } from '../support/find'
import { Phone } from '../support/phone'
import { pullDown } from '../support/touch'
import { feature, take } from '../support/way'

const row = (page: Page, index: number) => page.locator(`[data-index="${index}"]`).last()

/** Of an auntie who waits for work, and of whom nobody has written yet. */
async function openResume(page: Page, service: LocalService) {
  const { list } = await service.call('auntie/auntielist', { auntiestatus: '0' })
  const auntie = list.at(-1)
  await openHome(page)
  await openModule(page, '阿姨')
  await service.call('auntie/seturgentstatus', { unicode: auntie.unicode, urgentstatus: 10 })
  await page.getByRole('searchbox').fill(auntie.username)
  await page
    .getByRole('article')
    .filter({ hasText: '[置顶]' })
    .getByRole('button', { name: auntie.username })
    .first()
    .tap()
  return auntie
}

test('an invited customer comments, and that is hidden from the resume', async ({
  page,
  service,
  address,
  browser,
}) => {
  const phone = new Phone(page, 'android', new URL(address).origin)
  await phone.switchOn()
  await openResume(page, service)
  await topButtonWith(page, '评价/备注').tap()
  await expect(page.getByText('还没有评价，快去邀请客户评价吧')).toBeVisible()
  await topButtonWith(page, '邀请客户评价').tap()
  await topButtonWith(page, '短信').tap()
  await expect(toast(page)).toHaveText('发送短信成功')

  const [{ url } = {}] = phone.callsTo('AppLauncher.openUrl')
  const message = new URL(String(url)).searchParams.get('body') ?? ''
  const [, link = ''] = /的服务做一下评价吧～(http.*#.*&by=U1001)$/.exec(message) ?? []
  const customer = await browser.newPage()
  await customer.goto(link)
  await expect(customer.getByRole('radiogroup')).toHaveCount(4)
  for (const star of await customer.getByLabel('4星').all()) await star.check()
  await customer.getByLabel('评价内容').fill('做的饭特别香')
  await customer.getByRole('button', { name: '提交评价' }).click()
  await expect(customer.getByText('提交成功')).toBeVisible()
  await customer.close()

  const resume = page.frameLocator('iframe').getByRole('article').first()
  await pullDown(page)
  await expect(page.getByRole('region', { name: '客户评价' })).toContainText('做的饭特别香')
  await topButtonWith(page, '返回').tap()
  await expect(resume).toContainText('做的饭特别香')

  await topButtonWith(page, '评价/备注').tap()
  await page.getByRole('switch', { name: '简历上是否显示' }).tap()
  await expect(page.getByRole('switch', { name: '简历上是否显示' })).not.toBeChecked()
  await topButtonWith(page, '返回').tap()
  await expect(resume).not.toContainText('做的饭特别香')
  await expect(resume).toContainText('简历编号')
})

test('a remark goes out with each score under its own key', async ({ page, service }) => {
  const sent = requestsTo(page, 'auntiecomment/auntiecomment')
  const { unicode } = await openResume(page, service)
  await topButtonWith(page, '评价/备注').tap()
  await topButtonWith(page, '添加老师备注').tap()
  for (const [name, word] of Object.entries({ 工作态度: '差评', 责任心: '一般', 诚信: '不错' })) {
    await page.getByRole('group', { name }).getByRole('button', { name: word }).tap()
  }
  await page.getByRole('textbox').fill('理论考试通过')
  await topButtonWith(page, '保 存').tap()
  await expect(page.getByRole('region', { name: '老师备注' })).toContainText('理论考试通过')
  const scores = { skill: 5, manner: 1, duty: 2, morals: 3 }
  expect(sent).toEqual([
    { unicode, blackstatus: 0, showstatus: 1, comment: '理论考试通过', ...scores, imglist: [] },
  ])
})

test('a deleted comment makes the next page skip none, and a name finds those far down', async ({
  page,
  service,
}) => {
  const remark = { unicode: 'Y10001', blackstatus: 0, showstatus: 1 }
  for (let nth = 25; nth > 0; nth--) {
    await service.call('auntiecomment/auntiecomment', { ...remark, comment: `第${nth}条。` })
  }
  await openFeature(page, '评价记录')
  await row(page, 0).getByRole('button', { name: /^删除/ }).tap()
  await topButtonWith(page, '确认').tap()
  await expect(row(page, 0)).toContainText('第2条。')
  for (let index = 1; index < 14; index++) {
    await row(page, index).scrollIntoViewIfNeeded()
    await expect(row(page, index)).toContainText(`第${index + 2}条。`)
  }

  const { list } = await service.call('auntiecomment/commentlist', {})
  const { username } = list.at(-1)
  await page.getByRole('searchbox').fill(username)
  await topButtonWith(page, '搜索').tap()
  await expect(row(page, 0)).toContainText(`阿姨：${username}`)
})

test('a note waits for its photo, and then bans her everywhere', async ({ page, service }) => {
  const sent = requestsTo(page, 'auntiecomment/auntiecomment')
  const { unicode, username } = await openResume(page, service)
  await page.getByRole('button', { name: '更多', exact: true }).tap()
  await menuItem(page, '列入黑名单').tap()

  const release = await holdBack(page, '**/store/**')
  const uploading = page.waitForRequest('**/store/**')
  await topButtonWith(page, '添加照片').tap()
  await pickPhoto(page)
  await uploading
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('第1张图片正在上传, 请上传完成再保存!')
  release()
  await expect(async () => {
    await topButtonWith(page, '保 存').tap()
    await expect(toast(page)).toHaveText('请填写黑名单备注', { timeout: 500 })
  }).toPass()

  await page.getByRole('textbox').fill('私下收取客户红包')
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('保存成功')
  expect(sent).toEqual([
    {
      unicode,
      blackstatus: 1,
      showstatus: 0,
      comment: '私下收取客户红包',
      imglist: [expect.stringMatching(/^upload\//)],
    },
  ])

  await page.getByRole('button', { name: '更多', exact: true }).tap()
  await expect(menuItem(page, '移出黑名单')).toBeVisible()
  await page.goBack()
  await topButtonWith(page, '返回').tap()
  await expect(page.getByRole('article').filter({ hasText: '[置顶]' }).first()).toContainText(
    '黑名单',
  )
  await take(page, '首页', ...feature('阿姨黑名单'))
  await page
    .getByRole('button', { name: `${username}的黑名单记录` })
    .first()
    .tap({ position: { x: 250, y: 80 } })
  await expect(row(page, 0)).toContainText(/评价者：周雅琴.*私下收取客户红包/)
})
