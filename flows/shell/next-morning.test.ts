import type { Page } from '@playwright/test'
import { addDays, format, formatYMD, today } from '#/base/dates/dates'
import { shops } from '../screens/shops'
import { expect, openFeature, openHome, requestsTo, test } from '../support/app'
import { cleaner, openModule } from '../support/common'
import { button, tab } from '../support/find'
import { take } from '../support/way'

const firstDay = today()
const day = (later: number) => formatYMD(addDays(firstDay, later))
const evening = `${day(0)}T22:00+08:00`

/** The app stays open overnight, but no timer of its runs until the user comes back to it. */
async function sleep(page: Page, hours = 10) {
  const time = await page.evaluate(() => Date.now())
  await page.clock.setSystemTime(time + hours * 3600_000)
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
}

test.beforeEach(({ page }) => page.clock.install({ time: evening }))

test('sales and visits are those of the new day, and days chosen by hand stay', async ({
  page,
  service,
}) => {
  const asked = requestsTo(page, 'serviceorder/servicelist')
  const visitsOf = (later: number) => ({ starttime: day(later), endtime: day(later) })
  await openHome(page, cleaner)
  const sales = page.getByText('当日销售额').locator('..')
  await expect(sales).toContainText(/\d/)
  await openModule(page, '订单')
  await expect.poll(() => asked.at(-1)).toMatchObject(visitsOf(0))
  await sleep(page)
  await expect.poll(() => asked.at(-1)).toMatchObject(visitsOf(1))
  await expect(button(page, '今天')).toHaveAttribute('aria-pressed', 'true')

  await button(page, '明天').tap()
  await expect.poll(() => asked.at(-1)).toMatchObject(visitsOf(2))
  await sleep(page, 24)
  await expect.poll(() => asked.length).toBeGreaterThan(3)
  expect(asked.at(-1)).toMatchObject(visitsOf(2))
  await expect(button(page, '今天')).toHaveAttribute('aria-pressed', 'true')

  await service.next({ path: 'statistics/homedata', data: { orderAmountDay: 4321 } })
  await openModule(page, '首页')
  await expect(sales).toContainText('43.21')
})

test('a text says how long ago it is as long as it stands there', async ({ page, service }) => {
  const list = [{ id: 1, title: '明早开会', createtime: Date.parse(evening) / 1000 }]
  await service.next({ path: 'companymessage/index', data: { list } })
  await openHome(page)
  await button(page, /^消息/).tap()
  await expect(page.getByText('创建于刚刚')).toBeVisible()
  await page.clock.fastForward('05:00')
  await expect(page.getByText('创建于今天 22:00')).toBeVisible()
})

test('the interviews that have been held are those until the new day', async ({ page }) => {
  const interviews = requestsTo(page, 'meeting/interviewlist')
  await openFeature(page, '面试管理')
  await tab(page, '面试记录').tap()
  await expect.poll(() => interviews.at(-1)).toMatchObject({ etime: day(0) })
  await sleep(page)
  await expect.poll(() => interviews.at(-1)).toMatchObject({ etime: day(1) })
  await expect(page.getByText(`至 ${day(1)}`)).toBeVisible()
})

test('a message for a birthday goes to nobody who had it yesterday', async ({ page }) => {
  await openFeature(page, '短信营销')
  await button(page, '客户生日提醒').tap()
  await page.getByPlaceholder('请输入短信文案内容').fill('生日快乐')
  await expect(button(page, /发送给/)).toBeVisible()
  await sleep(page)
  await expect(button(page, /发送给/)).toBeHidden()
  await expect(page.getByPlaceholder('请输入短信文案内容')).toHaveValue('生日快乐')
})

test('a health check is offered on the days that are left, and the chosen one stays', async ({
  page,
  service,
}) => {
  const chip = (later: number) =>
    button(page, new RegExp(format(addDays(firstDay, later), 'MM月dd日')))
  await openHome(page)
  await take(page, ...shops['/health: appointment'].way)
  await chip(5).tap()
  const hospital = { areaid: 1, hospitalname: '渝中店', maketimelist: [day(3), day(5)] }
  await service.next({ path: 'inspect/addresstime', data: { list: [hospital] } })
  await sleep(page)
  await expect(chip(2)).toBeHidden()
  await expect(chip(5)).toHaveAttribute('aria-pressed', 'true')
})

test('the calendar goes on to the new day', async ({ page }) => {
  await openHome(page)
  await button(page, '今日待办').tap()
  const marked = (later: number) =>
    page.getByRole('button', { name: day(later).slice(5).replace('-', '月'), pressed: true })
  await expect(marked(0)).toBeVisible()
  await sleep(page)
  await expect(marked(1)).toBeVisible()
  await expect(page.getByRole('heading', { name: '今天' })).toBeVisible()
  await expect(button(page, '返回 今天')).toBeHidden()
})
