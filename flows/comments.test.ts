import type { Page } from '@playwright/test'
import { expect, openFeature, requestsTo, test, toast } from './app'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last()
const row = (page: Page, index: number) => page.locator(`[data-index="${index}"]`).last()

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
  await button(page, '确认').tap()
  await expect(row(page, 0)).toContainText('第2条。')
  for (let index = 1; index < 14; index++) {
    await row(page, index).scrollIntoViewIfNeeded()
    await expect(row(page, index)).toContainText(`第${index + 2}条。`)
  }

  const { list } = await service.call('auntiecomment/commentlist', {})
  const { username } = list.at(-1)
  await page.getByRole('searchbox').fill(username)
  await button(page, '搜索').tap()
  await expect(row(page, 0)).toContainText(`阿姨：${username}`)
})

test('a note of the blacklist waits for its photo, and becomes the reason in the list', async ({
  page,
}) => {
  const sent = requestsTo(page, 'auntiecomment/auntiecomment')
  await openFeature(page, '阿姨黑名单')
  await page
    .getByRole('button', { name: /的黑名单记录$/ })
    .first()
    .tap({ position: { x: 250, y: 80 } })
  await button(page, '添加记录').tap()

  let release = () => {}
  const held = new Promise<void>(resolve => {
    release = resolve
  })
  await page.route('**/store/**', async route => {
    await held
    await route.continue()
  })
  await button(page, '添加照片').tap()
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('menuitem', { name: '从相册选' }).tap()
  await (await chooser).setFiles('src/widgets/share/home.png')
  await expect(page.locator('img[src^="blob:"]').last()).toBeVisible()
  await button(page, '保 存').tap()
  await expect(toast(page)).toHaveText('第1张图片上传失败')
  release()
  await expect(async () => {
    await button(page, '保 存').tap()
    await expect(toast(page)).toHaveText('请填写黑名单备注', { timeout: 500 })
  }).toPass()

  await page.getByRole('textbox').fill('私下收取客户红包')
  await button(page, '保 存').tap()
  await expect(row(page, 0)).toContainText(/评价者：周雅琴.*私下收取客户红包/)
  expect(sent).toEqual([
    {
      unicode: expect.any(String),
      blackstatus: 1,
      showstatus: 0,
      comment: '私下收取客户红包',
      imglist: [expect.stringMatching(/^upload\//)],
    },
  ])
  await page.goBack()
  await expect(page.getByRole('article').first()).toContainText('私下收取客户红包')
})
