import type { Page } from '@playwright/test'
import { expect, openHome, requestsTo, stopClock, test, toast } from '../support/app'
import { busy, cleaner, openModule } from '../support/common'
import { button, inFront, topButton } from '../support/find'
import { pullDown } from '../support/touch'

const unread = (page: Page) => page.getByRole('button', { name: /^消息/ })

test('each kind of company has its own ways', async ({ page }) => {
  await openHome(page)
  await page.getByRole('button', { name: '客户管理 优质的客户服务' }).tap()
  await expect(page.getByRole('heading', { name: '客户管理' })).toBeInViewport()
  await page.goBack()
  await expect(page.getByText('合同管理')).toBeHidden()
  await expect(page.getByText('当日销售额')).toBeHidden()
  await page.getByRole('button', { name: '信用查询' }).tap()
  await expect(page.getByRole('button', { name: '请选择阿姨' })).toBeVisible()
})

test('a cleaning company sees its sales, and what leads nowhere takes no taps', async ({
  page,
  service,
}) => {
  await service.next({
    path: 'statistics/homedata',
    data: { orderCountMonth: 31, orderCountDay: 2, orderAmountDay: 1999 },
  })
  await openHome(page, cleaner)
  await expect(page.getByText('当日销售额').locator('..')).toContainText('19.99')
  await expect(page.getByRole('button', { name: '代客下单' })).toBeVisible()
  // One advertisement without an address, and a place that nobody has taken.
  for (const name of ['首单立减', '夏季空调清洗季']) {
    await expect(page.getByRole('button', { name })).toBeDisabled()
  }
})

test('the schedule and the sales follow a store that was chosen on a page above them', async ({
  page,
  service,
}) => {
  await service.call('company/configsave', { apptpl: 1 }, 'U1001')
  const front = page.locator(inFront)
  const days = requestsTo(page, 'serviceorder/schedule')
  await openHome(page)
  await expect(page.getByText('当月订单量').locator('..')).toContainText(/[1-9]/)
  await button(front, '排班记录').tap()
  await expect.poll(() => days).toHaveLength(1)
  await button(front, '全部功能').tap()
  await expect(front.getByRole('heading', { name: '门店管理' })).toBeVisible()
  await button(front, '渝中总店').tap()
  await page.getByRole('menuitemradio', { name: '江北分店' }).tap()
  await expect(button(front, '江北分店')).toBeVisible()
  await page.goBack()
  await expect.poll(() => days).toHaveLength(2)

  await service.next({ path: 'statistics/homedata', data: { orderAmountDay: 61234 } })
  await page.goBack()
  await expect(page.getByText('当日销售额').locator('..')).toContainText('612.34')
})

test('a refresh without a network keeps what was there', async ({ page, context, service }) => {
  await service.next({ path: 'remind/index', data: { list: [{ id: 1, comment: '回访刘女士' }] } })
  await openHome(page)
  await expect(page.getByText('回访刘女士')).toBeVisible()
  await context.setOffline(true)
  await pullDown(page)
  await expect(toast(page)).toHaveText('网络连接异常, 请重试!')
  await expect(page.getByText('回访刘女士')).toBeVisible()
  await expect(page.getByText('渝中总店')).toBeVisible()
  await context.setOffline(false)
  await pullDown(page)
  await expect(page.getByText('回访刘女士')).toBeHidden()
})

test('what could not be loaded is no empty day, and is asked for again', async ({
  page,
  service,
}) => {
  await service.next({ path: 'remind/index', ...busy })
  await openHome(page, cleaner)
  const sales = page.getByText('当日销售额').locator('..')
  await button(page, '加载失败，点击重试').tap()
  await expect(sales).toContainText(/\d/)
  await expect(page.getByText('加载失败')).toBeHidden()
})

test('what comes behind a failure is asked for by itself', async ({ page, service }) => {
  await page.clock.install()
  await service.next({ path: 'remind/index', ...busy })
  await openHome(page, cleaner)
  await expect(toast(page)).toHaveText('系统繁忙')
  await page.clock.fastForward(30_000)
  await expect(page.getByText('当日销售额').locator('..')).toContainText(/\d/)
  await expect(page.getByText('加载失败')).toBeHidden()
})

test('only a second press on back within two seconds leaves the app', async ({ page }) => {
  await openHome(page)
  // Browsers leave a page at once in which nobody has tapped yet.
  await openModule(page, '首页')
  await stopClock(page)
  await page.goBack()
  await expect(toast(page)).toHaveText('再按一次退出')
  await page.clock.fastForward(2100)
  await expect(page.getByText('再按一次退出')).toBeHidden()
  await page.goBack()
  await expect(toast(page)).toHaveText('再按一次退出')
  await page.goBack()
  await expect(page).toHaveURL('about:blank')
})

test('new notices come by themselves while the app is in sight', async ({ page, service }) => {
  await page.clock.install()
  await openHome(page)
  const show = (isHidden: boolean) =>
    page.evaluate(isHidden => {
      Object.defineProperty(document, 'hidden', { value: isHidden, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, isHidden)

  await expect(unread(page)).toHaveText('6')
  // That takes the clock a minute on, which asks once already.
  const asked = page.waitForResponse('**/companymessage/lastnotice')
  await stopClock(page)
  await asked
  await service.next({ path: 'companymessage/lastnotice', data: { total: 99 } })
  // Not `runFor`: its seconds would also pass while the service answers.
  await page.clock.fastForward(15_000)
  await expect(unread(page)).toHaveText('99')

  await service.next({ path: 'companymessage/lastnotice', data: { total: 100 } })
  await show(true)
  await page.clock.fastForward(60_000)
  await expect(unread(page)).toHaveText('99')
  await show(false)
  await page.clock.fastForward(15_000)
  await expect(unread(page)).toHaveText('...')
})

test('a new version is offered, and one that is forced stays until it is taken', async ({
  page,
  service,
}) => {
  const version = { update: 1, newversion: '1.4.0', upgradetext: '排班更清晰' }
  await service.next({ path: 'user/checkversion', data: { ...version, enforce: 0 } })
  await openHome(page)
  const question = page.getByRole('alertdialog', { name: '新版本V1.4.0' })
  await question.getByRole('button', { name: '以后再说' }).tap()
  await expect(question).toBeHidden()

  await service.next({ path: 'user/checkversion', data: { ...version, enforce: 1 } })
  await pullDown(page)
  await expect(question).toBeVisible()
  await page.goBack()
  await page.touchscreen.tap(10, 300)
  await expect(question.getByRole('button')).toHaveText(['立即体验'])
})

test.describe('while screens move', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } })

  test('a double tap opens one screen, and nothing on it', async ({ page }) => {
    await openHome(page)
    const notices = page.getByRole('button', { name: '公司通知' })
    await notices.tap({ trial: true })
    const { x = 0, y = 0 } = (await notices.boundingBox()) ?? {}
    const place = [x + 10, y + 10] as const
    // On a busy machine the second tap would come too late for a double tap.
    await page.addStyleTag({ content: '.layer { --move: 2s }' })
    await page.touchscreen.tap(...place)
    await page.waitForTimeout(100)
    await page.touchscreen.tap(...place)
    await expect(page.getByRole('heading', { name: '消息通知' })).toBeVisible()
    await page.getByRole('button', { name: '返回' }).tap()
    await expect(page.getByRole('heading', { name: '消息通知' })).toBeHidden()
  })
})

test('a page with the bar stays where it is while the next one slides over it', async ({
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  await openHome(page)
  await page.getByRole('banner').getByRole('button', { name: '全部功能' }).tap()
  await expect(page.getByRole('heading', { name: '门店管理' })).toBeVisible()
  const slides = await page.evaluateHandle(() => {
    const pages: string[] = []
    addEventListener('animationstart', ({ animationName, target }) => {
      const isCovered = (target as Element).matches('[data-covered]')
      if (animationName === 'page-in') pages.push(isCovered ? 'covered' : 'new')
    })
    return pages
  })
  await topButton(page, '新录阿姨').tap()
  await expect.poll(() => slides.jsonValue()).toEqual(['new'])
})
