import { expect, openFeature, test } from '../support/app'
import { button, inFront } from '../support/find'

test('a customer is found among all birthdays, not only on the first page', async ({
  page,
  service,
}) => {
  const { list } = await service.call('auntie/birthlist', { day: 30, limit: 1000 })
  const { username, customername } = list.at(-1)
  await openFeature(page, '阿姨生日')
  const cards = page.getByRole('button', { name: /^阿姨：/ })
  await expect(cards.first()).toContainText('(今天)')
  await page.getByRole('button', { name: '生日日期：默认(一周内)' }).tap()
  await page.getByRole('menuitemradio', { name: '三十天内' }).tap()
  await page.getByPlaceholder('请输入客户姓名').fill(customername)
  await page.getByRole('button', { name: '搜索' }).tap()
  await expect(cards.last()).toContainText(username)
  const found = list.filter(
    (birth: { customername: string }) => birth.customername === customername,
  )
  await expect(cards).toHaveCount(found.length)
})

test('an auntie who was banned just now stands first on the blacklist', async ({
  page,
  service,
}) => {
  const { list } = await service.call('auntie/auntielist', { auntiestatus: '0' })
  const [{ unicode, username }] = list
  const comment = '私下收取客户费用'
  await service.call('auntie/setauntiestatus', { unicode, auntiestatus: -1, comment })
  await openFeature(page, '阿姨黑名单')
  await expect(page.getByRole('article').first()).toContainText(username)
  await expect(page.getByRole('article').first()).toContainText(comment)
  await expect(page.getByRole('article').filter({ hasNotText: '黑名单' })).toHaveCount(0)
})

test('a contract that is cancelled leaves the duties of today', async ({ page, service }) => {
  const { list } = await service.call('auntie/worktoday', {})
  await openFeature(page, '今日上岗')
  const duty = page.getByRole('button', { name: new RegExp(`上岗日期.*${list[0].contractcode}`) })
  await duty.tap()
  const front = page.locator(inFront)
  await front.getByRole('tab', { name: '换人/费用' }).tap()
  for (const step of ['更改合同状态', '取消合同', '客户自己原因', '确定']) {
    await button(front, step).tap()
  }
  await expect(front.getByText('已取消').first()).toBeVisible()
  await page.goBack()
  await expect(front.getByRole('heading', { name: '今日上岗阿姨' })).toBeVisible()
  await expect(duty).toBeHidden()
})
