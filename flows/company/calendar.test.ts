import type { Page } from '@playwright/test'
import { expect, openHome, requestsTo, test, toast } from '../support/app'
import { busy } from '../support/common'

const days = (page: Page) => page.getByRole('button', { name: /^\d\d月\d\d日/ })
const backToToday = (page: Page) => page.getByRole('button', { name: '返回 今天' })
const shownDay = (page: Page) => page.getByRole('heading', { name: /周.$/ })

async function openCalendar(page: Page) {
  await openHome(page)
  await page.getByRole('button', { name: '今日待办' }).tap()
  await expect(shownDay(page)).toContainText('今天')
}

test('the calendar turns and widens, and a day is asked for once', async ({ page }) => {
  await openCalendar(page)
  await expect(days(page)).toHaveCount(7)
  await expect(page.getByRole('listitem')).toHaveCount(10)
  await expect(backToToday(page)).toBeHidden()

  await page.getByRole('button', { name: '下一页' }).tap()
  const busiest = page.getByRole('button', { name: '124项待办' })
  await expect(busiest).not.toContainText('124')
  const lists = requestsTo(page, 'remind/index')
  await busiest.tap()
  await expect(shownDay(page)).not.toContainText('今天')
  await busiest.tap()
  await backToToday(page).tap()
  await expect(shownDay(page)).toContainText('今天')
  await expect(backToToday(page)).toBeHidden()
  expect(lists.filter(({ reminddate }) => reminddate === lists[0]?.reminddate)).toHaveLength(1)

  await days(page).nth(3).dragTo(page.getByRole('listitem').first(), { steps: 10 })
  await expect(days(page)).toHaveCount(14)
  await page.getByRole('button', { name: '展开日历' }).tap()
  await expect(days(page).nth(27)).toBeVisible()
})

test('counts that could not be loaded can be asked for again', async ({ page, service }) => {
  await openHome(page)
  await service.next({ path: 'remind/datecount', ...busy })
  await page.getByRole('button', { name: '今日待办' }).tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await page.getByRole('button', { name: '请重试' }).tap()
  await expect(page.getByRole('listitem')).toHaveCount(10)
})
