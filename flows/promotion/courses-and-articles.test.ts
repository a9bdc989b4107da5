import { expect, openFeature, requestsTo, test, toast } from '../support/app'
import { topButton } from '../support/find'

test('the newest category wins, and one that fails shows no rows of another', async ({
  page,
  service,
}) => {
  await service.next({ path: 'study/typelist', status: 500 })
  await openFeature(page, '在线培训')
  await topButton(page, '请重试').tap()
  await expect(page.getByRole('group', { name: '分类' }).getByRole('button')).toHaveText(
    '全部 母婴护理 保洁收纳 养老照护 家常烹饪 职业素养'.split(' '),
  )
  await expect(topButton(page, '新生儿日常护理')).toBeVisible()

  await service.next({ path: 'study/index', delay: 1000 })
  await topButton(page, '保洁收纳').tap()
  await topButton(page, '养老照护').tap()
  await expect(topButton(page, '卧床老人护理')).toBeVisible()
  await expect(topButton(page, '家庭保洁入门')).toBeHidden()

  const asked = requestsTo(page, 'study/index')
  await service.next({ path: 'study/index', status: 500 })
  await topButton(page, '家常烹饪').tap()
  await expect(topButton(page, '卧床老人护理')).toBeHidden()
  await topButton(page, '请重试').tap()
  await expect(topButton(page, '面点基础')).toBeVisible()
  expect(asked).toEqual(Array(2).fill({ typeid: 4, page: 1, limit: 10 }))
})

test('a cover that failed is loaded again by a tap on it, and then opens its course', async ({
  page,
  service,
}) => {
  const thumburl = `${service.address}late.png`
  await page.context().route(thumburl, route => route.abort())
  await service.next({ path: 'study/index', data: { list: [{ id: 1, title: '护理', thumburl }] } })
  await openFeature(page, '在线培训')
  const reload = topButton(page, '重新加载')
  await expect(reload).toBeVisible()
  await page
    .context()
    .route(thumburl, route => route.fulfill({ path: 'src/widgets/share/home.png' }))
  await reload.tap()
  await expect(reload).toBeHidden()
  await topButton(page, '护理').tap({ position: { x: 60, y: 50 } })
  await expect(page.getByRole('tab', { name: '课程介绍' })).toBeVisible()
})

test('a section’s video waits, plays, seeks, and stops on leaving', async ({ page }) => {
  await openFeature(page, '在线培训')
  await topButton(page, '新生儿日常护理').tap()
  await page.getByRole('button', { name: '第2课' }).tap()
  const video = await page.locator('video').evaluateHandle((video: HTMLVideoElement) => video)
  const isPaused = () => video.evaluate(({ paused }) => paused)
  await expect.poll(() => video.evaluate(({ duration }) => duration)).toBeGreaterThan(10)
  expect(await isPaused()).toBe(true)

  await video.evaluate(video => Object.assign(video, { currentTime: 8, loop: true }).play())
  await expect.poll(() => video.evaluate(({ played }) => played.length && played.start(0))).toBe(8)
  await topButton(page, '返回').tap()
  await expect.poll(isPaused).toBe(true)
})

test('a course is shared as a poster, once what it needs could be read', async ({
  page,
  service,
}) => {
  await openFeature(page, '在线培训')
  const promote = page.getByRole('button', { name: /推广招生.*家庭保洁入门/ })
  await service.next({ path: 'study/studyminicode', status: 500 })
  await promote.tap()
  await expect(toast(page)).toHaveText('读取课程信息失败, 请重试!')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  // WeChat takes its time to draw the code.
  await service.next({ path: 'study/studyminicode', delay: 4000 })
  await promote.tap()
  await expect(page.getByText('周雅琴电话：13800000001')).toBeVisible({ timeout: 30_000 })
  await topButton(page, '分享海报到 朋友圈').tap()
  const weChat = page.getByRole('dialog', { name: '微信：分享到朋友圈' })
  await expect(weChat).toContainText('周雅琴邀请你一起学习家庭保洁入门在线视频课程')
  await expect(weChat.locator('img')).toHaveJSProperty('naturalHeight', 1200)
  await topButton(page, '接受').tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('an article counts its age, and its link goes without the app’s version', async ({
  page,
  service,
}) => {
  const createtime = Math.floor(Date.now() / 1000) - (3 * 24 + 5) * 3600
  const list = [{ unicode: 'W1002', title: '厨房油污', views: 7, createtime }]
  await service.next({ path: 'article/index', data: { total: 1, list } })
  await openFeature(page, '宣传文章')
  await expect(page.getByText('阅读52分享45')).toBeVisible()
  const row = topButton(page, '厨房油污')
  await row.tap()
  await expect(page.frameLocator('iframe').getByText('先敷后擦')).toBeVisible()

  await topButton(page, '分享给好友').tap()
  await expect(page.getByText(/\/webapp\/#\/article\/detail\/W1002\/U1001$/)).toBeVisible()
  await topButton(page, '接受').tap()
  await expect(page.locator('iframe')).toHaveCount(0)
  await expect(row).toBeVisible()
})
