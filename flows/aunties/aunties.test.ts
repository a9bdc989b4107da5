import type { Page } from '@playwright/test'
import { expect, type LocalService, openHome, requestsTo, test, toast } from '../support/app'
import { openModule } from '../support/common'
import { tab } from '../support/find'
import { take } from '../support/way'

const list = 'auntie/auntielist'

async function openAunties(page: Page) {
  await openHome(page)
  await openModule(page, '阿姨')
  await expect(page.getByRole('article').first()).toBeInViewport({ ratio: 1 })
}

const search = (page: Page, text: string) =>
  page.getByPlaceholder('请输入姓名或者手机号').fill(text)

/** Searches for the aunties named 王, and gives how many there are. */
async function openWangs(page: Page, service: LocalService) {
  const { total } = await service.call(list, { keyword: '王' })
  await openAunties(page)
  await search(page, '王')
  await expect(page.getByRole('article').first()).toContainText('王')
  return total
}

/** Scrolls on until there are so many rows, each of them another. */
async function expectRows(page: Page, count: number) {
  const rows = new Map<string, string>()
  await expect
    .poll(
      async () => {
        const found = await page
          .locator('[data-index]')
          .evaluateAll(rows => rows.map(row => [row.getAttribute('data-index'), row.textContent]))
        for (const [place, text] of found as [string, string][]) rows.set(place, text)
        await page.getByRole('article').last().scrollIntoViewIfNeeded()
        return rows.size
      },
      { intervals: [50] },
    )
    .toBe(count)
  expect(new Set(rows.values()).size).toBe(count)
}

test('a page that fails can be asked for again, and no auntie is missing or doubled', async ({
  page,
  service,
}) => {
  const total = await openWangs(page, service)
  await service.next({ path: list, status: 500 })
  await page.getByRole('article').last().scrollIntoViewIfNeeded()
  await page.getByRole('button', { name: '请重试' }).tap()
  await expectRows(page, total)
})

test('an auntie who is added between two pages moves none out of the list', async ({
  page,
  service,
}) => {
  const total = await openWangs(page, service)
  await service.call('auntie/savecardinfo', { username: '王新来' })
  await expectRows(page, total)
})

test('a filter that is confirmed while the list is being refreshed wins', async ({
  page,
  service,
}) => {
  await openAunties(page)
  await service.next({ path: list, delay: 1500 })
  await page.getByRole('button', { name: '录入时间' }).tap()
  await page.getByRole('button', { name: '筛选' }).tap()
  await page.getByRole('button', { name: '状态 全部', exact: true }).tap()
  await page.getByRole('button', { name: '培训中' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()

  const { total } = await service.call(list, { auntiestatus: '2' })
  await expect(page.getByRole('article').filter({ hasNotText: /培训中.*:\d\d 录入/ })).toHaveCount(
    0,
  )
  await expectRows(page, total)
})

test('the newest text wins, whichever answer is late', async ({ page, service }) => {
  await openAunties(page)
  await service.next({ path: list, delay: 1500 })
  await page.getByPlaceholder('请输入姓名或者手机号').pressSequentially('秀英')
  const { total } = await service.call(list, { keyword: '秀英' })
  await expect(page.getByRole('article').filter({ hasNotText: '秀英' })).toHaveCount(0)
  await expectRows(page, total)
})

test('a list that is empty or failed comes back with the next search', async ({
  page,
  service,
}) => {
  await openAunties(page)
  await search(page, '没有这个人')
  await expect(page.getByText('空空如也~')).toBeVisible()
  await service.next({ path: list, code: 0, msg: '服务器繁忙' })
  await search(page, '王')
  await expect(toast(page)).toHaveText('服务器繁忙')
  await page.getByRole('button', { name: '请重试' }).tap()
  await expect(page.getByRole('article').first()).toContainText('王')
})

test('each filter of the drawer reaches the service, and the menus show them', async ({ page }) => {
  await openAunties(page)
  await page.getByRole('button', { name: '筛选' }).tap()
  const choices = [
    ['岗位', '月嫂', '育儿嫂'],
    ['住家', '住家'],
    ['性别', '女'],
    ['状态', '待岗', '黑名单'],
    ['生肖', '虎'],
    ['星座', '双鱼'],
    ['学历', '初中'],
    ['民族', '汉族'],
    ['技能', '会开车'],
    ['工作经验', '1-3年'],
    ['年龄范围', '55-60岁'],
  ]
  for (const [title, ...names] of choices) {
    const heading = page.getByRole('button', { name: new RegExp(`^${title} `) })
    await heading.tap()
    for (const name of names) {
      await page
        .getByRole('group', { name: title })
        .getByRole('button', { name, exact: true })
        .tap()
    }
    await heading.tap()
  }
  await page.getByRole('button', { name: /^薪资范围/ }).tap()
  await page.getByRole('button', { name: '自定义' }).tap()
  await page.getByPlaceholder('自定义金额(元)').fill('3500以上')
  await page.getByRole('button', { name: '确定' }).last().tap()
  await expect(page.getByPlaceholder('自定义金额(元)')).toBeHidden()

  const asked = page.waitForRequest(request => request.url().endsWith(list))
  await page.getByRole('button', { name: '确定' }).tap()
  expect((await asked).postDataJSON().data).toEqual({
    page: 1,
    limit: 10,
    sorttype: 'updatetime',
    employ: 'E1001,E1003',
    skill: 'S1004',
    sex: 2,
    livetype: 1,
    age_start: 55,
    age_end: 60,
    wagemin: 3500,
    wagemax: 99_999_999,
    auntiestatus: '0,-1',
    yearbirth: '2',
    constellation: '2',
    nation: 0,
    school: 2,
    experience: 1,
  })
  await expect(page.getByRole('button', { name: '月嫂 (+1)' })).toBeVisible()
})

test('an age range of one’s own is picked with a mouse, on a desktop', async ({ page }) => {
  await page.setViewportSize({ width: 1440, height: 900 })
  await openAunties(page)
  const sent = requestsTo(page, list)
  await page.getByRole('button', { name: '筛选' }).click()
  await page.getByRole('button', { name: /^年龄范围/ }).click()
  await page.getByRole('button', { name: '自定义' }).click()
  const popup = page.getByRole('dialog', { name: '年龄范围' })
  expect((await popup.boundingBox())?.width).toBe(430)
  const [min, max] = [popup.getByRole('spinbutton').first(), popup.getByRole('spinbutton').last()]
  await min.getByText('21').click()
  await expect(max).toHaveAttribute('aria-valuetext', '21')
  await max.getByText('23').click()
  await expect(max).toHaveAttribute('aria-valuetext', '23')
  await popup.getByRole('button', { name: '确定' }).click()
  await expect(popup).toBeHidden()
  await page.getByRole('button', { name: '确定' }).click()
  await expect.poll(() => sent.at(-1)).toMatchObject({ age_start: 21, age_end: 23 })
})

test('the tabs share the search, and each keeps its place', async ({ page }) => {
  await openAunties(page)
  const shown = page.locator('[role=tabpanel]:not([inert]) article')
  const others = shown.filter({ hasNotText: '王' })
  /** A list that still loads shows nobody at all. */
  async function expectWangsIn(title: string) {
    await expect(tab(page, title)).toHaveAttribute('aria-selected', 'true')
    await expect(async () => {
      expect(await shown.count()).toBeGreaterThan(0)
      expect(await others.count()).toBe(0)
    }).toPass()
  }
  const tenth = shown.nth(9).getByRole('button')
  const name = (await tenth.getAttribute('aria-label')) ?? ''
  await tenth.scrollIntoViewIfNeeded()

  await take(page, /^我收藏的/)
  // Whatever is typed before would be for the first tab.
  await expect(tab(page, '我收藏的')).toHaveAttribute('aria-selected', 'true')
  await search(page, '王')
  await expectWangsIn('我收藏的')
  await take(page, /^我录入的/)
  await expectWangsIn('我录入的')
  await search(page, '')
  await take(page, /^全部/)
  await expect(shown.getByRole('button', { name, exact: true })).toBeInViewport()
})
