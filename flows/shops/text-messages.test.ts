import type { Page } from '@playwright/test'
import { expect, openFeature, requestsTo, test, toast } from '../support/app'
import { button, tab } from '../support/find'

const recipients = (page: Page) => button(page, /发送给/)

const content = (page: Page) => page.getByPlaceholder('请输入短信文案内容')

const balance = (page: Page) => page.getByText('短信包剩余：')

async function pickTwo(page: Page, type: string) {
  await button(page, type).tap()
  await recipients(page).tap()
  for (const place of [0, 1]) await page.getByRole('article').getByRole('button').nth(place).tap()
  await button(page, /确定/).last().tap()
  await expect(recipients(page)).toContainText('等，2名')
}

async function send(page: Page, told: string | RegExp) {
  await button(page, '确定').tap()
  await expect(toast(page)).toHaveText(told)
}

test('a template goes out as such until it is edited, is paid for and stands in the history', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'sendsms/sendsms')
  await openFeature(page, '短信营销')
  await send(page, '请选择发送类型')
  await pickTwo(page, '自定义客户')
  await button(page, '自定义阿姨').tap()
  await send(page, '请选择阿姨')
  await pickTwo(page, '自定义客户')
  await send(page, '请选择短信模板或者输入自定义短信内容')

  await button(page, '选择模板').tap()
  await page.getByPlaceholder('请关键字搜索').fill(' 大扫除 ')
  await expect(button(page, /生日快乐/)).toHaveCount(0)
  await button(page, /大扫除/).tap()
  // Looking at the text is no edit, nor is a visit to the other tabs.
  await content(page).tap()
  for (const name of ['发送记录', '设置', '发短信']) await tab(page, name).tap()
  await service.next({ path: 'sendsms/sendsms', delay: 1000 })
  await button(page, '确定').dblclick()
  await expect(toast(page)).toHaveText('发送成功')
  await button(page, '确定').tap()
  await page.getByRole('alertdialog', { name: '确认再次提交?' }).getByText('取消').tap()

  await content(page).fill('周末有空档')
  await expect(button(page, '选择模板')).toBeDisabled()
  await button(page, '确定').tap()
  await tab(page, '设置').tap()
  await expect(balance(page)).toHaveText('短信包剩余：32条')
  const to = { usertype: 0, sendlist: expect.stringMatching(/^K\d+,K\d+$/) }
  expect(sent).toEqual([
    { ...to, templateid: 103, content: expect.stringContaining('大扫除') },
    { ...to, templateid: 0, content: '周末有空档' },
  ])

  await tab(page, '发送记录').tap()
  await button(page, /成功：\s?2\s?条.*周末有空档.*2名客户/).tap()
  await expect(page.getByRole('listitem')).toHaveText(Array(2).fill(/\(\*\d{4}\).*已发送/))
})

test('birthdays that cannot be loaded never stand for the people picked before', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'sendsms/sendsms')
  const asked = requestsTo(page, 'auntie/birthlist')
  await openFeature(page, '短信营销')
  await pickTwo(page, '自定义客户')
  await content(page).fill('生日快乐')
  await service.next({ path: 'auntie/birthlist', code: 0, msg: '服务繁忙' })
  await button(page, '阿姨生日提醒').tap()
  await expect(toast(page)).toHaveText('服务繁忙')
  await expect(page.getByRole('button', { pressed: true })).toHaveText('自定义客户')
  await expect(recipients(page)).toContainText('等，2名')

  await service.next({ path: 'auntie/birthlist', data: { list: [] } })
  await button(page, '阿姨生日提醒').tap()
  await expect(recipients(page)).toContainText('请选择短信发送给谁')
  await send(page, '请选择阿姨')
  await button(page, '客户生日提醒').tap()
  await expect(recipients(page)).not.toContainText('请选择短信发送给谁')

  // One of them works under two contracts.
  const list = ['Y10001', 'Y10002', 'Y10001'].map(unicode => ({ unicode, username: unicode }))
  await service.next({ path: 'auntie/birthlist', data: { list } })
  for (const type of ['阿姨生日提醒', '自定义阿姨', '阿姨生日提醒']) await button(page, type).tap()
  await expect(recipients(page)).toContainText('Y10001等，2名')
  await send(page, '发送成功')
  expect(asked).toEqual(Array(3).fill({ page: 1, limit: 1000, day: 0 }))
  expect(sent).toEqual([
    { templateid: 0, content: '生日快乐', usertype: 1, sendlist: 'Y10001,Y10002' },
  ])
})

test('a balance that is too small keeps the campaign until a pack has been paid', async ({
  page,
  service,
}) => {
  const ordered = requestsTo(page, 'sendsms/order')
  await openFeature(page, '短信营销')
  await pickTwo(page, '自定义阿姨')
  await content(page).fill('长'.repeat(67 * 19))
  await send(page, /短信余额不足/)

  await service.next({ path: 'sendsms/balance', status: 500 })
  await tab(page, '设置').tap()
  await button(page, '重新加载').tap()
  await expect(balance(page)).toHaveText('短信包剩余：36条')
  await button(page, '充值').tap()
  await button(page, '500条').tap()
  await expect(page.getByText('合计：')).toHaveText('合计：45元')

  const pay = button(page, '充值').last()
  await pay.tap()
  await button(page, '微信支付').tap()
  await button(page, '取消支付').tap()
  await expect(toast(page)).toHaveText('支付失败!')
  await pay.tap()
  await button(page, '支付宝').evaluate((element: HTMLElement) => {
    element.click()
    element.click()
  })
  await button(page, '确认支付').tap()
  await expect(balance(page)).toHaveText('短信包剩余：536条')
  expect(ordered).toEqual(['wechat', 'alipay'].map(paytype => ({ code: 2, paytype })))

  // WeChat does not say whether it was paid: the page stays, and only the service knows.
  await button(page, '充值').tap()
  await expect(page.getByText('合计：')).toHaveText('合计：10元')
  await pay.tap()
  await button(page, '微信支付').tap()
  await button(page, '确认支付').tap()
  await expect.poll(() => service.call('sendsms/balance', {})).toEqual({ smsbalance: 636 })
  // Who agrees to a second one and then calls it off still has the first.
  for (const answers of [['确认', '取消支付'], ['取消']]) {
    await pay.tap()
    await button(page, '微信支付').tap()
    await expect(page.getByText('刚才已经提交过同样的内容')).toBeVisible()
    for (const answer of answers) await button(page, answer).tap()
  }
  await button(page, '返回').last().tap()
  await expect(button(page, '500条')).toHaveCount(0)
  await expect(balance(page)).toHaveText('短信包剩余：636条')

  await tab(page, '发短信').tap()
  await send(page, '发送成功')
})
