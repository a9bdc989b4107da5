import type { Page } from '@playwright/test'
import { expect, openFeature, pickPhoto, requestsTo, test, toast } from '../support/app'
import { busy } from '../support/common'
import { fieldWith, topButtonWith } from '../support/find'

const flip = (page: Page, label: string) => page.getByText(label).tap()

test('tabs and home follow the settings, once the service has taken them', async ({
  page,
  service,
}) => {
  const stored = () => service.call('company/configinfo', {}, 'U1001')
  const before = await stored()
  await openFeature(page, '公司设置')
  await expect(topButtonWith(page, '保 存')).toBeDisabled()
  await flip(page, 'App首页模板')
  await flip(page, '是否打开订单模块')
  await fieldWith(page, '阿姨模块名称').fill('家政员')

  await service.next({ path: 'company/configsave', ...busy })
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await service.next({ path: 'statistics/homedata', data: { orderCountMonth: 31 } })
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('保存成功')
  expect(await stored()).toEqual({ ...before, apptpl: 1, ordermodel: 0, auntiemodelname: '家政员' })

  await page.goBack()
  await page.goBack()
  await expect(page.getByRole('navigation').getByRole('button')).toHaveText([
    '首页',
    '客户',
    '家政员',
  ])
  await expect(page.getByText('当月订单量')).toContainText('31')
})

test('a share setting that is switched off keeps its picture and text', async ({ page }) => {
  const saved = requestsTo(page, 'company/wxsharesave')
  await openFeature(page, '公司设置')
  await topButtonWith(page, '微信分享设置').tap()
  await flip(page, '自定义视频面试分享图片')
  await flip(page, '自定义微网站分享描述')
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('请上传视频面试分享图片')
  await topButtonWith(page, /^视频面试分享图片/).tap()
  await pickPhoto(page)
  await fieldWith(page, '微网站分享描述').fill(' ')
  await expect(async () => {
    await topButtonWith(page, '保 存').tap()
    await expect(toast(page)).toHaveText('请填写微网站分享描述', { timeout: 1000 })
  }).toPass()
  await fieldWith(page, '微网站分享描述').fill('十年口碑')
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('保存成功')

  await flip(page, '自定义视频面试分享图片')
  await flip(page, '自定义微网站分享描述')
  await topButtonWith(page, '保 存').tap()
  await expect.poll(() => saved).toHaveLength(2)
  expect(saved[1]).toMatchObject({ enable_interview_image: 0, enable_micro_site_desc: 0 })

  await topButtonWith(page, '返回').tap()
  await topButtonWith(page, '微信分享设置').tap()
  await flip(page, '自定义视频面试分享图片')
  await flip(page, '自定义微网站分享描述')
  await expect(fieldWith(page, '微网站分享描述')).toHaveValue('十年口碑')
  await expect(topButtonWith(page, /^视频面试分享图片/).locator('img')).toBeVisible()
})

test('a share picture that a colleague replaces stays replaced', async ({ page, service }) => {
  const saved = requestsTo(page, 'company/wxsharesave')
  await openFeature(page, '公司设置')
  await topButtonWith(page, '微信分享设置').tap()
  await flip(page, '自定义视频面试分享图片')
  await topButtonWith(page, /^视频面试分享图片/).tap()
  await pickPhoto(page)
  await expect(async () => {
    await topButtonWith(page, '保 存').tap()
    await expect(toast(page)).toHaveText('保存成功', { timeout: 1000 })
  }).toPass()

  await service.call('company/wxsharesave', { interview_image: 'logos/broom.svg' }, 'U1001')
  await flip(page, '阿姨分享是否显示岗位')
  await topButtonWith(page, '保 存').tap()
  await expect.poll(() => saved).toHaveLength(2)
  expect(saved[1]).not.toHaveProperty('interview_image')
})

test('a long log stays at its end while the phone is turned', async ({ page, service }) => {
  const names = ['王秀英', '王秀英的姐姐', '王秀英的姐姐的邻居']
  const list = Array.from({ length: 50 }, (_, place) => ({
    username: `${names[place % 3]}${place}`,
    truename: '陈志远',
    createtime: 1_700_000_000 - place,
  }))
  await service.next({ path: 'baseinfo/phonelist', data: { list } })
  await openFeature(page, '公司设置')
  await topButtonWith(page, '电话查看记录').tap()
  const rows = page.getByRole('button', { name: '请求查看' })
  const last = rows.filter({ hasText: '49' })
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded()
    await expect(last).toBeInViewport({ ratio: 1, timeout: 100 })
  }).toPass()

  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 }
  const portrait = (await last.boundingBox())?.width
  await page.setViewportSize({ width: height, height: width })
  await expect.poll(async () => (await last.boundingBox())?.width).not.toBe(portrait)
  await page.setViewportSize({ width, height })
  await expect.poll(async () => (await last.boundingBox())?.width).toBe(portrait)
  await expect(last).toBeInViewport({ ratio: 1 })
})

test('a viewed number is in the log, and a failed new range never shows the old rows', async ({
  page,
  service,
}) => {
  const [auntie] = (await service.call('auntie/auntielist', { page: 1, limit: 1 })).list
  await service.call('baseinfo/phoneview', { usertype: 0, usercode: auntie.unicode })
  const asked = requestsTo(page, 'baseinfo/phonelist')
  await openFeature(page, '公司设置')
  await topButtonWith(page, '电话查看记录').tap()
  const rows = page.getByRole('button', { name: '请求查看' })
  await expect(rows.first()).toContainText(`陈志远请求查看阿姨${auntie.username}的电话。`)

  await topButtonWith(page, '查看时间').tap()
  await page.getByRole('group', { name: '开始日期' }).getByLabel('年').press('ArrowUp')
  await expect(page.getByRole('group', { name: '开始日期' }).getByLabel('年')).toHaveAttribute(
    'aria-valuetext',
    `${Number.parseInt(String(asked[0]?.starttime), 10) - 1}年`,
  )
  await service.next({ path: 'baseinfo/phonelist', ...busy })
  await topButtonWith(page, '确定').tap()
  await expect(page.getByText('数据加载失败')).toBeVisible()
  await expect(rows).toHaveCount(0)

  await topButtonWith(page, '请重试').tap()
  await expect(rows.first()).toBeVisible()
  expect(asked[2]).toEqual(asked[1])
  expect(asked[2]).not.toEqual(asked[0])
})
