/*
 * Tries the ways out of the app: sharing a link through a simulated WeChat dialog or the
 * clipboard, and following a link to another app. Pictures are held back to see what the user is
 * told meanwhile, and what is sent if they never come.
 */
import { expect, holdBack, openFeature, openHome, test, toast } from '../support/app'
import { clipboard } from '../support/common'
import { feature, take } from '../support/way'

// The test reads the clipboard itself to compare what was copied, so writing alone is not enough.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] })

test('a link that WeChat refuses is passed on in another way', async ({ page }) => {
  await openFeature(page, '自主登记')
  const sheet = page.getByRole('dialog', { name: '分享', exact: true })

  await sheet.getByRole('button', { name: '微信好友' }).tap()
  const weChat = page.getByRole('dialog', { name: '微信：发送给朋友' })
  await expect(weChat).toContainText('/webapp/#/join/')
  await weChat.getByRole('button', { name: '拒绝' }).tap()
  await expect(toast(page)).toHaveText('分享失败, 请使用其他方式分享!')

  // The same sheet is used again, which works only if the refusal has left it open. It closes
  // after the link was accepted.
  await sheet.getByRole('button', { name: '短信' }).tap()
  await expect(toast(page)).toContainText('已复制内容，请手动粘贴发送！')
  const copied = await clipboard(page)
  expect(copied).toMatch(/^推荐大家加入这个家政公司，工作多，工资高。http.*\/webapp\/#\/join\//)

  await sheet.getByRole('button', { name: '微信朋友圈' }).tap()
  await page.getByRole('button', { name: '接受' }).tap()
  await expect(sheet).toBeHidden()
})

test('while the picture of a link loads, the screen says so and takes no other tap', async ({
  page,
}) => {
  await openHome(page)
  const release = await holdBack(page, '**/files/**')
  await take(page, ...feature('自主登记'), '微信好友')
  await expect(page.getByText('加载中...')).toBeVisible()
  release()
  await expect(page.getByRole('dialog', { name: '微信：发送给朋友' })).toBeVisible()
})

test('a link whose picture never comes is sent with another one', async ({ page }) => {
  // The clock has to be replaced before the app starts, or the app's timers would run on real time
  // and not follow the jump of 15 seconds.
  await page.clock.install()
  await openHome(page)
  // The function that would release the pictures is dropped on purpose, so they stay held back to
  // the end.
  await holdBack(page, '**/files/**')
  await take(page, ...feature('自主登记'), '微信好友')
  await expect(page.getByText('加载中...')).toBeVisible()
  await page.clock.fastForward('00:15')
  const weChat = page.getByRole('dialog', { name: '微信：发送给朋友' })
  await expect(weChat.locator('img')).toBeVisible()
})

test('a web page that leads to another app stays open', async ({ page }) => {
  await page.route('**/html/service.html', route =>
    route.fulfill({ contentType: 'text/html', body: '<a href="weixin://pay">支付</a>' }),
  )
  await page.goto('/')
  await page.getByRole('button', { name: '《隐私政策和用户协议》' }).tap()
  const link = page.frameLocator('iframe').getByRole('link', { name: '支付' })
  await link.tap()
  await expect(toast(page)).toHaveText('未安装相应的应用')
  // The link is still there, so the frame has not left its page for an address that the browser
  // can't open.
  await expect(link).toBeVisible()
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(page.getByRole('button', { name: '同意' })).toBeVisible()
})
