import type { Page } from '@playwright/test'
import { expect, holdBack, openHome, requestsTo, test, toast } from '../support/app'
import { busy } from '../support/common'
import { heading } from '../support/find'
import { take } from '../support/way'

const icon = (page: Page, unread: number) =>
  page.getByRole('button', { name: `消息，${unread} 条未读` })

test('a notice is read once, and a script in it never runs', async ({ page, service }) => {
  await openHome(page)
  await icon(page, 6).tap()
  const notice = page.getByRole('button', { name: '系统升级说明' })
  await service.next({ path: 'companymessage/saveview', ...busy })
  await notice.tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await expect(notice).toContainText('[未读]')

  const calls: string[] = []
  page.on('request', request => {
    const [call] = /(detail|saveview)$/.exec(request.url()) ?? []
    if (call) calls.push(call)
  })
  for (const _ of ['first', 'again']) {
    await notice.tap()
    const dialog = page.getByRole('alertdialog', { name: '系统升级说明' })
    await expect(dialog).toContainText('今晚 23:00 至 24:00 系统升级')
    await expect(page).not.toHaveTitle('脚本已执行')
    await dialog.getByRole('button', { name: '确认' }).tap()
    await expect(dialog).toBeHidden()
    await expect(notice).toContainText('[已读]')
  }
  expect(calls).toEqual(['saveview'])

  await page.getByRole('button', { name: '返回' }).tap()
  await expect(icon(page, 5)).toBeVisible()
})

test('a notice of an order or a comment opens the order, or the auntie', async ({ page }) => {
  await openHome(page)
  await take(page, /^消息/, /新订单：/)
  await expect(heading(page, '订单详情')).toBeVisible()
  await take(page, '返回', /收到一条新评价/)
  await expect(heading(page, '简历')).toBeVisible()
})

test('a notice keeps its table, and only links that lead to the web', async ({ page, service }) => {
  await openHome(page)
  await icon(page, 6).tap()
  const content = `<table><tr><td colspan="2" align="right">合计</td></tr></table>
    <a href="www.x.cn">甲</a> <a href="https://x.cn/">乙</a>
    <map name="m"><area href="https://x.cn/"></map>`
  await service.next({ path: 'companymessage/detail', data: { title: '价目', content } })
  await page.getByRole('button', { name: '系统升级说明' }).tap()
  const dialog = page.getByRole('alertdialog')
  await expect(dialog.locator('td[colspan="2"][align=right]')).toHaveText('合计')
  await expect(dialog.locator('[href]')).toHaveText(['乙'])
})

test('a notice that is no longer there says so', async ({ page, service }) => {
  await openHome(page)
  await service.next({ path: 'companymessage/index', data: { total: 0, list: [] } })
  await page.getByRole('button', { name: '关于规范上户流程的通知' }).tap()
  await expect(toast(page)).toHaveText('消息不存在')
  await expect(page.getByText('空空如也~')).toBeVisible()
})

test('a notice that comes late does not open over the next screen', async ({ page }) => {
  const read = requestsTo(page, 'companymessage/detail')
  await openHome(page)
  const release = await holdBack(page, '**/companymessage/index')
  await take(page, '关于规范上户流程的通知')
  await page.getByRole('button', { name: '添加新通知' }).tap()
  const answer = page.waitForResponse('**/companymessage/index')
  release()
  await answer
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(page.getByRole('button', { name: '系统升级说明' })).toBeVisible()
  expect(read).toEqual([])
})

test('an administrator publishes a notice, also after a failure', async ({ page, service }) => {
  await openHome(page)
  await icon(page, 6).tap()
  await page.getByRole('button', { name: '添加新通知' }).tap()
  const save = page.getByRole('button', { name: '保存' })
  await save.tap()
  await expect(toast(page)).toHaveText('请输入通知标题')
  await page.getByRole('textbox', { name: '通知标题' }).fill('国庆值班')
  await save.tap()
  await expect(toast(page)).toHaveText('请输入通知内容')
  await page.getByRole('textbox', { name: '通知内容' }).fill('<b>一号</b>\n二号')
  await page.getByRole('button', { name: '过期日期' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await service.next({ path: 'companymessage/createmessage', status: 500 })
  await save.tap()
  await expect(toast(page)).toHaveText('没有收到结果, 可能已经成功, 请先核对再重试!')
  await save.tap()
  await page
    .getByRole('alertdialog', { name: '上次提交可能已经成功' })
    .getByRole('button', { name: '确认' })
    .tap()

  const notice = page.getByRole('button', { name: '国庆值班' })
  await expect(notice).toContainText('[未读]')
  await notice.tap()
  await expect(page.getByRole('alertdialog')).toContainText('<b>一号</b>二号')
  await page.getByRole('button', { name: '确认' }).tap()
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(icon(page, 6)).toBeVisible()
})

test('other staff only read', async ({ page }) => {
  await openHome(page, '13800000003')
  await page.getByRole('button', { name: /^消息/ }).tap()
  await expect(page.getByText('系统升级说明')).toBeVisible()
  await expect(page.getByRole('button', { name: '添加新通知' })).toBeHidden()
})
