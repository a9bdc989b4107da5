import type { Page } from '@playwright/test'
import { addDays, formatYMD, today } from '#/base/dates/dates'
import {
  expect,
  type LocalService,
  openFeature,
  openHome,
  requestsTo,
  test,
  toast,
} from '../support/app'
import { busy, openModule } from '../support/common'
import { tab, topButtonWith } from '../support/find'
import { pullDown } from '../support/touch'
import { feature, take } from '../support/way'

/** Enters a customer for whom nothing has been done yet. */
async function openInterviewsTab(page: Page, service: LocalService) {
  const { employ } = await service.call('customer/detail', { id: 'K10001' })
  const customer = { customername: '欧阳女士', mobile: '15400001111', employ, sourcecode: '1' }
  const { unicode } = await service.call('customer/saveinfo', customer)
  await openModule(page, '客户')
  await page.getByRole('searchbox').fill('欧阳')
  await page.getByRole('button', { name: '欧阳女士', exact: true }).tap()
  await tab(page, '找阿姨/面试').tap()
  return unicode
}

test('an interview goes from its entry to its success', async ({ page, service }) => {
  const sent = requestsTo(page, 'customer/interviewadd')
  const { list } = await service.call('auntie/auntielist', { page: 1, limit: 2 })
  const [first, second] = list
  await openHome(page)
  const customerid = await openInterviewsTab(page, service)
  await expect(page.getByText('还没有匹配阿姨, 快去挑选阿姨吧')).toBeVisible()

  await topButtonWith(page, '匹配面试').tap()
  for (const { username } of [second, first]) await topButtonWith(page, username).tap()
  await topButtonWith(page, '(2) 确定').tap()
  await topButtonWith(page, '确 定').tap()
  await expect(toast(page)).toHaveText('请选择面试时间')
  await topButtonWith(page, '面试时间').tap()
  await topButtonWith(page, '确定').tap()
  await topButtonWith(page, '面试地址').tap()
  await page.getByText('上门面试').tap()
  await topButtonWith(page, '确定').tap()
  await page.getByLabel('面试备注').fill('带上健康证')
  await service.next({ path: 'customer/interviewadd', ...busy })
  await topButtonWith(page, '确 定').tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await topButtonWith(page, '确 定').tap()
  await expect(page.getByRole('button', { name: /备注: 带上健康证$/ })).toHaveCount(2)
  expect(sent.at(-1)).toEqual({
    customerid,
    auntiecode: `${second.unicode},${first.unicode}`,
    type: expect.any(Number),
    comment: '带上健康证',
    interviewtime: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/),
  })

  await page.goBack()
  await take(page, '首页', ...feature('面试管理'))
  const card = page
    .locator('[data-index]', { hasText: '欧阳女士' })
    .filter({ hasText: first.username })
  await expect(card).toContainText('等待面试')
  await card.getByRole('button', { name: /面试状态/ }).tap({ position: { x: 20, y: 20 } })
  const form = page.getByRole('dialog', { name: '修改面试状态' })
  await form.getByText('面试成功').tap()
  await topButtonWith(page, '修 改').tap()
  await expect(toast(page)).toHaveText('请输入备注')
  await form.getByRole('textbox').fill('下周一上户')
  await topButtonWith(page, '修 改').tap()
  await page.getByRole('alertdialog').getByRole('button', { name: '确认' }).tap()
  await expect(card).toContainText('面试成功')
  await expect(card.getByRole('button', { name: /面试状态/ })).toBeHidden()
})

test('a remark leaves alone the status that a colleague has set meanwhile', async ({
  page,
  service,
}) => {
  const sent = requestsTo(page, 'meeting/setinterviewstatus')
  const [auntie] = (await service.call('auntie/auntielist', { limit: 1 })).list
  const interviewtime = `${formatYMD(addDays(today(), 1))} 10:00:00`
  const appointment = { type: 1, interviewtime, comment: '带上健康证' }
  const parties = { customerid: 'K10001', auntiecode: auntie.unicode }
  await service.call('customer/interviewadd', { ...parties, ...appointment })
  const { list } = await service.call('meeting/interviewlist', { showtype: 0, limit: 100 })
  const { interviewid } = list.find(({ comment }: { comment?: string }) => comment === '带上健康证')

  await openFeature(page, '面试管理')
  const card = page.locator('[data-index]', { hasText: '带上健康证' })
  await card.getByRole('button', { name: /面试状态/ }).tap({ position: { x: 20, y: 20 } })
  const paused = { interviewid, interviewstatus: 3, remark: '同事写的' }
  await service.call('meeting/setinterviewstatus', paused)
  await page.getByRole('dialog').getByRole('textbox').fill('客户出差')
  await topButtonWith(page, '修 改').tap()
  await expect.poll(() => sent).toEqual([{ ...paused, remark: '客户出差' }])
})

test('a room is made once, survives a failed refresh, and keeps its sign out of invitations', async ({
  page,
  service,
}) => {
  const created = requestsTo(page, 'meeting/create')
  await service.next({ path: 'meeting/getroom', ...busy })
  await openFeature(page, '视频面试')
  await service.next({ path: 'meeting/create', code: 0, msg: '今日次数已用完' })
  await topButtonWith(page, '创建面试房间').tap()
  await expect(toast(page)).toHaveText('今日次数已用完 创建面试房间失败!')
  await service.next({ path: 'meeting/create', delay: 500 })
  await page.getByRole('button', { name: '创建面试房间' }).dblclick()
  await expect(page.getByText('当前人数')).toBeVisible()
  expect(created).toEqual([{}, {}])

  await service.next({ path: 'meeting/getroom', code: 0, msg: '稍后再试' })
  await pullDown(page)
  await expect(toast(page)).toHaveText('稍后再试')

  const weChat = page.getByRole('dialog', { name: /^微信/ })
  await topButtonWith(page, '邀请阿姨/客户面试').tap()
  await expect(weChat).toContainText(/.邀请您加入视频面试.*roomID=\d+&listID=\d+/)
  await expect(weChat).not.toContainText('master')
  await topButtonWith(page, '拒绝').tap()
  await expect(toast(page)).toHaveText('邀请失败, 请查看帮助信息!')
  await topButtonWith(page, '进入面试').tap()
  await expect(weChat).toContainText('&mastersign=master-')
})

test('trying again after a lost connection brings back the room too', async ({ page, service }) => {
  await openHome(page)
  await page.route(/meeting\/(getroom|historylist)/, route => route.abort())
  const customerid = await openInterviewsTab(page, service)
  await service.call('meeting/create', { customerid }, 'U1001')
  await expect(topButtonWith(page, '请重试')).toBeVisible()
  await page.unrouteAll()
  await topButtonWith(page, '请重试').tap()
  await expect(page.getByText('当前人数')).toBeVisible()
})

test('a customer gets a room once the last is closed, and it leaves a meeting', async ({
  page,
  service,
}) => {
  const attached = requestsTo(page, 'meeting/detailsave')
  const endRoom = async () => {
    await topButtonWith(page, '结束面试').tap()
    await page.getByRole('alertdialog').getByRole('button', { name: '结束面试' }).tap()
    await expect(topButtonWith(page, '创建面试房间')).toBeVisible()
  }
  await service.call('meeting/create', { customerid: 'K10001' })
  await openHome(page, '13800000002')
  await openInterviewsTab(page, service)

  await topButtonWith(page, '创建面试房间').tap()
  await topButtonWith(page, '查看进行中的面试').tap()
  await endRoom()
  await page.goBack()
  await topButtonWith(page, '创建面试房间').tap()
  await endRoom()

  await topButtonWith(page, /客户: 欧阳女士.*阿姨: 未录入/).tap()
  await topButtonWith(page, /添加 ?阿姨/).tap()
  const [auntie] = (await service.call('auntie/auntielist', { page: 1, limit: 1 })).list
  await topButtonWith(page, auntie.username).tap()
  await expect(page.getByText(`阿姨：${auntie.username}`)).toBeVisible()
  expect(Object.keys(attached[0] ?? {})).toEqual(['roomid', 'listid', 'unicode', 'auntiename'])
  await page.goBack()
  await expect(topButtonWith(page, `阿姨: ${auntie.username}`)).toBeVisible()
})
