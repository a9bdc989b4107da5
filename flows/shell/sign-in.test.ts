/*
 * Covers the start of the app and the sign-in: consent, stored sessions, refused tokens, failed
 * requests, and what one user may see of another. Most tests queue an answer with service.next
 * before the step that asks for it, since an answer queued too late would miss its request. They
 * then check the toast, the screen and what is left of typed text. Several go on to sign in
 * properly, which shows that a failure leaves the app usable.
 */
import {
  expect,
  holdBack,
  openFeature,
  openHome,
  openSignIn,
  pickPhoto,
  requestsTo,
  signIn,
  test,
  toast,
} from '../support/app'
import { cleaner, openModule } from '../support/common'
import { fieldWith } from '../support/find'
import { feature, take } from '../support/way'

test('a user signs in, switches the store and is known at the next start', async ({ page }) => {
  await openHome(page)
  await page.getByRole('button', { name: '渝中总店' }).tap()
  await page.getByRole('menuitemradio', { name: '江北分店' }).tap()
  await expect(page.getByRole('button', { name: '江北分店' })).toBeVisible()

  // A reload is a new start, and no sign-in follows it here: both the session and the chosen store
  // have to come from what was stored.
  await page.reload()
  await expect(page.getByRole('button', { name: '江北分店' })).toBeVisible()
})

test('who signs in next sees nothing of the one before', async ({ page, service }) => {
  await openHome(page)
  await expect(page.getByRole('button', { name: '消息，6 条未读' })).toBeVisible()
  await take(page, ...feature('退出登录'), '确认')
  // With the stores of the second user failing, nothing new can cover what the first one left
  // behind. Any store name in the heading would be an old one.
  await service.next({ path: 'user/userstores', status: 500 })
  await signIn(page, '13800000003')
  await expect(toast(page)).toContainText('Http status error [500]')
  // The exact name matters, as the button of the first user was called 消息，6 条未读 and would match a
  // looser search.
  await expect(page.getByRole('button', { name: '消息', exact: true })).toBeVisible()
  await expect(page.getByRole('heading').getByRole('button')).toBeHidden()
})

test('a token that the service no longer knows leads back to the sign-in', async ({
  page,
  service,
}) => {
  await openHome(page)
  await service.next({ code: 401, msg: '登录已失效，请重新登录', path: 'user/storeswitch' })
  await page.getByRole('button', { name: '渝中总店' }).tap()
  await page.getByRole('menuitemradio', { name: '江北分店' }).tap()
  await expect(toast(page)).toHaveText('登录已失效，请重新登录')
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('13800000001')

  // Shows that the refused token is gone from storage as well, as the new start asks for a sign-in
  // again.
  await page.reload()
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible()
})

for (const { who, mobile, isKept } of [
  { who: 'the same user', mobile: '13800000001', isKept: true },
  { who: 'another', mobile: '13800000003', isKept: false },
]) {
  test(`what was being typed when the token ended is ${isKept ? '' : 'not '}there for ${who}`, async ({
    page,
    service,
  }) => {
    // A locator is looked up anew at each use, so this one can be made before the form is open and
    // still serves after the second sign-in.
    const name = fieldWith(page, '门店名称')
    await openHome(page)
    await take(page, ...feature('门店设置'), /江北分店/)
    await name.fill('观音桥分店')
    await service.next({ code: 401, msg: '登录已失效', path: 'company/storeupdateinfo' })
    await take(page, '保 存')
    const account = page.getByPlaceholder('请输入手机号')
    await expect(account).toHaveValue('13800000001')
    // Going back must not uncover the form while nobody is signed in.
    await page.goBack()
    await expect(account).toBeVisible()

    await signIn(page, mobile)
    if (!isKept) {
      await expect(page.getByRole('navigation')).toBeVisible()
      // A single layer means that the form of the first user is not waiting beneath the home
      // screen.
      await expect(page.locator('.layer')).toHaveCount(1)
      return
    }
    await expect(name).toHaveValue('观音桥分店')
    // The refusal was queued for one request, so the same save now goes through with the text that
    // was kept.
    await take(page, '保 存')
    await expect(page.getByRole('button', { name: /观音桥分店/ })).toBeVisible()
  })
}

test('a sign-in that ends while a photo is uploaded is offered anew', async ({ page, service }) => {
  await openFeature(page, '新录阿姨')
  // The token ends at the request for the upload, not at a tap on a save button, so the sign-in
  // has to appear from work in the background.
  await service.next({ code: 401, msg: '登录已失效', path: 'common/uploadsign' })
  await take(page, '添加身份证')
  await pickPhoto(page)
  await take(page, '完成')
  await expect(toast(page)).toHaveText('登录已失效')
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible()
})

test('a photo that was being cropped when the token ended is not sent by another user', async ({
  page,
  service,
}) => {
  const uploads = requestsTo(page, 'common/uploadsign')
  await openHome(page)
  await openModule(page, '阿姨')
  await page.getByPlaceholder('请输入姓名或者手机号').fill('魏春梅')
  await page.getByRole('article').filter({ hasText: '魏春梅' }).first().tap()
  await take(page, '编辑', '照片')
  // The first photo waits here for its upload, which leaves time to open a second one for cropping
  // before the refusal arrives.
  const release = await holdBack(page, '**/common/uploadsign')
  await take(page, () => page.getByRole('button', { name: '添加照片' }).first())
  await pickPhoto(page)
  await take(page, () => page.getByRole('button', { name: '图片' }).first(), '重新选择')
  await pickPhoto(page)
  await expect(page.getByRole('button', { name: '完成' })).toBeVisible()
  await service.next({ code: 401, msg: '登录已失效', path: 'common/uploadsign' })
  // Only now does the held request get its 401, while the second photo is still in the cropping
  // screen.
  release()
  await signIn(page, '13800000002')
  await openModule(page, '阿姨')
  await expect(page.getByRole('article').first()).toBeVisible()
  // The single request is that of the first photo. A second would be the cropped photo, sent in
  // the name of whoever signed in later.
  expect(uploads).toHaveLength(1)
})

test('who signs in for another company gets none of the lists of the first', async ({ page }) => {
  await openHome(page)
  await expect(page.getByRole('button', { name: '渝中总店' })).toBeVisible()
  await take(page, ...feature('退出登录'), '确认')
  await signIn(page, cleaner)
  await take(page, ...feature('门店设置'))
  // Waits for the new company's list to be there. Before that, a count of 0 for the old store
  // would prove nothing.
  await expect(page.getByRole('button', { name: /总店/ }).last()).toBeVisible()
  await expect(page.getByText('渝中总店')).toHaveCount(0)
})

test('a token refused in the middle of either sign-in does not lead home', async ({
  page,
  service,
}) => {
  // Used twice: first while a user signs in by hand, then when the app starts with a stored
  // session.
  const refusal = { code: 401, msg: '登录已失效', path: 'company/storelist' }
  await openSignIn(page)
  await service.next(refusal)
  await signIn(page)
  await expect(toast(page)).toHaveText('登录已失效')
  // The password is still in its field, so one tap is enough to try again.
  await page.getByRole('button', { name: '登 录' }).tap()
  await expect(page.getByRole('button', { name: '渝中总店' })).toBeVisible()

  await page.clock.install()
  // The app is left before the refusal is queued, so that only the next start can use it up.
  await page.goto('about:blank')
  await service.next(refusal)
  await page.goto('/')
  // Typed while the start is still pending. If the start then led anywhere, this text would be
  // lost.
  await page.getByPlaceholder('请输入密码').fill('123456')
  // The start screen's shortest stay ends only now.
  await page.clock.runFor(2000)
  await expect(page.getByPlaceholder('请输入密码')).toHaveValue('123456')
  await expect(page.getByRole('navigation')).toHaveCount(0)
})

test('when the session cannot be loaded, the start offers to try again', async ({ page }) => {
  // Only the first load fails, so trying again succeeds without any change to the route.
  await page.route('**/assets/session-*', route => route.abort(), { times: 1 })
  await page.goto('/')
  await page.getByRole('button', { name: '重试' }).tap()
  await expect(page.getByRole('button', { name: '同意' })).toBeVisible()
})

test('when the sign-in cannot be loaded, the start offers to try again', async ({ page }) => {
  await page.route('**/assets/sign-in-*', route => route.abort())
  await page.goto('/')
  await page.getByRole('button', { name: '同意' }).tap()
  const retry = page.getByRole('button', { name: '重试' })
  await expect(retry).toBeVisible()
  // This route fails for as long as it stands, so it has to go before the second try.
  await page.unrouteAll()
  await retry.tap()
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible()
})

// A browser asks again by itself on each connection that it still holds.
const failures = [
  { name: 'late', answer: { delay: 10_000 }, says: '网络连接超时, 请重试!' },
  { name: 'broken off', answer: { drop: true, times: 20 }, says: '网络连接异常，请检查网络' },
  { name: 'an error', answer: { status: 500 }, says: '发生未知错误，Http status error [500]' },
  { name: 'empty', answer: { status: 204 }, says: 'No Content 204' },
  { name: 'not JSON', answer: { body: '<html>' }, says: '发生未知错误，服务返回的数据有误' },
  { name: 'a list', answer: { body: '[]' }, says: '发生未知错误，服务返回的数据有误' },
  { name: 'of the wrong type', answer: { data: { token: 5 } }, says: '服务返回的数据有误' },
  { name: 'refused', answer: { code: 7, msg: '账号已停用' }, says: '账号已停用' },
]
// Each answer is expected to be told in its own words. The comparison is by part of the text, as a
// message may have more around it.
for (const { name, answer, says } of failures) {
  test(`an answer that is ${name} is told, and nothing typed is lost`, async ({
    page,
    service,
  }) => {
    await openSignIn(page)
    await service.next({ path: 'user/login', ...answer })
    await signIn(page)
    await expect(toast(page)).toContainText(says)
    await expect(page.getByPlaceholder('请输入密码')).toHaveValue('123456')

    // Clears answers that are still queued, such as the rest of the 20 dropped ones, which would
    // also break the second try.
    await service.reset()
    await page.getByRole('button', { name: '登 录' }).tap()
    await expect(page.getByRole('navigation')).toBeVisible()
  })
}

test('wrong and blank entries are answered by the service', async ({ page }) => {
  await openSignIn(page)
  // Nothing has been filled in, yet the button works and the message is the same as for a wrong
  // password.
  await page.getByRole('button', { name: '登 录' }).tap()
  await expect(toast(page)).toHaveText('账号或密码错误')
  await signIn(page, '13800000001', 'wrong')
  await expect(toast(page)).toHaveText('账号或密码错误')
})

test('without a network the sign-in says so and works once it is back', async ({
  page,
  context,
}) => {
  await openSignIn(page)
  // The network goes only after the sign-in is open, so it is the request that fails and not the
  // loading of the page.
  await context.setOffline(true)
  await signIn(page)
  await expect(toast(page)).toHaveText('网络连接异常，请检查网络')
  await context.setOffline(false)
  await page.getByRole('button', { name: '登 录' }).tap()
  await expect(page.getByRole('navigation')).toBeVisible()
})

test('a double tap signs in once, and back cannot interrupt it', async ({ page }) => {
  const calls: string[] = []
  page.on('request', request => {
    // Counting only POST leaves out the preflight requests that a browser may send to the same
    // address.
    if (request.method() === 'POST') calls.push(request.url())
  })
  await openSignIn(page)
  // Keeps the sign-in pending, so that the second tap and the step back both fall into it.
  const release = await holdBack(page, '**/user/login')
  await page.getByPlaceholder('请输入手机号').fill('13800000001')
  await page.getByPlaceholder('请输入密码').fill('123456')
  const button = await page.getByRole('button', { name: '登 录' }).boundingBox()
  // Counted from the button's upper left corner: a box at 20, 400 gives 120, 420. Plain
  // coordinates are tapped without waiting for the button, so the second tap goes out even if
  // something covers it by then.
  const middle = [(button?.x ?? 0) + 100, (button?.y ?? 0) + 20] as const
  await page.touchscreen.tap(...middle)
  await page.touchscreen.tap(...middle)
  await page.goBack()
  await expect(page.getByText('登录中...')).toBeVisible()
  release()
  await expect(page.getByRole('navigation')).toBeVisible()
  expect(calls.filter(address => address.endsWith('user/login'))).toHaveLength(1)
})

test('back closes what is on top, and keeps what was typed below', async ({ page }) => {
  await openSignIn(page)
  await page.getByPlaceholder('请输入手机号').fill('139')
  await page.getByRole('button', { name: '隐私政策和用户协议' }).tap()
  await expect(page.getByRole('heading', { name: '隐私政策和用户协议' })).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('heading', { name: '隐私政策和用户协议' })).toBeHidden()
  // What lay below was only covered and not built again, or the three digits would be gone.
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('139')
})

test('who does not agree to the privacy terms is asked again at the next start', async ({
  page,
}) => {
  await page.goto('/')
  await page.getByRole('button', { name: '暂不使用' }).tap()
  await expect(page.locator('body')).toBeEmpty()
  // No answer was stored by the refusal, so the question comes up again.
  await page.reload()
  await expect(page.getByRole('alertdialog', { name: '用户协议和隐私政策' })).toBeVisible()
})

test('a damaged stored profile counts as none', async ({ page }) => {
  // The text breaks off in the middle and can't be parsed. It is written before the app's own
  // scripts run, so the app meets it at its start.
  await page.addInitScript(() => localStorage.setItem('profile_cache', '{"token": 5'))
  await openHome(page)
})
