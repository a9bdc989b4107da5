import type { Page } from '@playwright/test'
import {
  expect,
  holdBack,
  openFeature,
  openSignIn,
  pickPhoto,
  requestsTo,
  signIn,
  test,
  toast,
} from '../support/app'
import { fieldWith, menuItem, tab, topButtonWith } from '../support/find'
import { feature, take } from '../support/way'

async function signOut(page: Page) {
  await topButtonWith(page, '返回').tap()
  await topButtonWith(page, '退出登录').tap()
  await topButtonWith(page, '确认').tap()
}

test('a new member signs in, also with blanks typed behind number and password', async ({
  page,
}) => {
  await openFeature(page, '员工设置')
  await topButtonWith(page, '添加 员工').tap()
  await fieldWith(page, '姓名').fill('何小梅')
  await fieldWith(page, '对外称呼').fill('何老师')
  await fieldWith(page, '手机号码').fill('13800000002')
  await fieldWith(page, '登录密码').fill('  ')
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('请输入员工登录密码')

  await fieldWith(page, '登录密码').fill('mei2024 ')
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('该手机号码已被使用')

  await fieldWith(page, '手机号码').fill('13900000007 ')
  await topButtonWith(page, '保 存').tap()
  await page.getByRole('searchbox').fill('何小梅')
  await page.getByRole('searchbox').press('Enter')
  await expect(page.locator('section', { hasText: '何小梅(员工)' })).toContainText('从未登录')

  await signOut(page)
  await signIn(page, '13900000007', 'mei2024')
  await page.getByRole('banner').getByRole('button', { name: '全部功能' }).tap()
  await expect(topButtonWith(page, '个人设置')).toBeVisible()
  await expect(topButtonWith(page, '员工设置')).toBeHidden()
})

test('a member who is disabled cannot sign in', async ({ page }) => {
  await openFeature(page, '员工设置')
  await page.getByRole('searchbox').fill('13800000003')
  await page.getByRole('searchbox').press('Enter')
  await expect(page.getByRole('tab').first()).toHaveText('全职员工(1)')
  await topButtonWith(page, /^林晓燕/).tap()
  await page.getByText('禁用').last().tap()
  await topButtonWith(page, '保 存').tap()
  // The list is still that of the search.
  await expect(page.locator('section', { hasText: '最后登录时间' })).toHaveText([/林晓燕.*禁用/])

  await signOut(page)
  await signIn(page, '13800000003')
  await expect(toast(page)).toHaveText('该账号已停用，请联系管理员')
})

for (const [title, role] of [
  ['全职员工', '管理员'],
  ['全职员工', '店长'],
  ['服务人员', '服务人员'],
] as const) {
  test(`a remark on a ${role} changes nothing else of them`, async ({ page, service }) => {
    const asked = requestsTo(page, 'company/admininfo')
    const saved = requestsTo(page, 'company/adminupdateinfo')
    await openFeature(page, '员工设置')
    await tab(page, title).tap()
    await page
      .getByRole('button', { name: `(${role})` })
      .first()
      .tap()
    await expect(topButtonWith(page, '保 存')).toBeDisabled()
    const stored = () => service.call('company/admininfo', { ...asked[0] }, 'U1001')
    const before = await stored()

    await fieldWith(page, '备注').fill('周末值班')
    await topButtonWith(page, '保 存').tap()
    await expect(page.getByRole('heading', { name: '员工设置' })).toBeVisible()
    const quotas = role === '服务人员' && { ayinum: 0, customernum: 0 }
    await expect.poll(stored).toEqual({ ...before, ...quotas, remarks: '周末值班' })
    expect(saved[0]).not.toHaveProperty('password')
  })
}

test('an administrator of unknown status can be saved, and keeps it', async ({ page, service }) => {
  const saved = requestsTo(page, 'company/adminupdateinfo')
  const stored = await service.call('company/admininfo', { unicode: 'U1001' }, 'U1001')
  await service.next({ path: 'company/admininfo', data: { ...stored, status: 7 }, times: 2 })
  await openFeature(page, '员工设置')
  await topButtonWith(page, '(管理员)').tap()
  await fieldWith(page, '备注').fill('周末值班')
  await topButtonWith(page, '保 存').tap()
  await expect(page.getByRole('heading', { name: '员工设置' })).toBeVisible()
  expect(saved).toEqual([expect.not.objectContaining({ status: expect.anything() })])
})

test('an administrator who edits their own record finds it so in their settings', async ({
  page,
}) => {
  await openFeature(page, '员工设置')
  await topButtonWith(page, '(管理员)').tap()
  await fieldWith(page, '对外称呼').fill('周店主')
  // The profile is complete once the stores have been read anew.
  const stores = page.waitForResponse('**/company/storelist')
  await topButtonWith(page, '保 存').tap()
  await stores
  await topButtonWith(page, '返回').tap()
  await topButtonWith(page, '个人设置').tap()
  await expect(fieldWith(page, '对外称呼')).toHaveValue('周店主')
})

test('a new worker is saved only once their photo has arrived', async ({ page, service }) => {
  const saved = requestsTo(page, 'company/adminadd')
  await openFeature(page, '员工设置')
  await tab(page, '服务人员').tap()
  await topButtonWith(page, '添加 服务员').tap()
  await fieldWith(page, '姓名').fill('唐桂香')
  await fieldWith(page, '对外称呼').fill('唐师傅')
  await fieldWith(page, '手机号码').fill('13900000008')
  await fieldWith(page, '登录密码').fill('123456')
  await service.next({ path: 'store', status: 500 })
  await topButtonWith(page, '工作证头像').tap()
  await pickPhoto(page)
  await expect(topButtonWith(page, /工作证头像.*失败/)).toBeVisible()
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('个人头像上传失败，请重新上传')

  const release = await holdBack(page, '**/store/**')
  await topButtonWith(page, '工作证头像').tap()
  await menuItem(page, '上传').tap()
  await expect(page.getByRole('img', { name: '正在上传' })).toBeVisible()
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('图片正在上传, 请上传完成再保存!')
  expect(saved).toEqual([])

  release()
  await expect(page.getByRole('img', { name: '正在上传' })).toBeHidden()
  await topButtonWith(page, '保 存').tap()
  await expect(topButtonWith(page, /^唐桂香/)).toBeVisible()
  expect(saved).toMatchObject([{ masterstatus: 20, avatar: expect.stringMatching(/\.\w+$/) }])
})

test('a changed password works, also when typed with a blank at its end', async ({ page }) => {
  await openFeature(page, '修改密码', '13800000003')
  const repeated = fieldWith(page, '再次输入新密码')
  await fieldWith(page, '请输入原密码').fill('654321')
  await fieldWith(page, '请设置新密码').fill('yan888 ')
  await repeated.fill('yan888')
  await repeated.press('Enter')
  await expect(toast(page)).toHaveText('两次新密码不一致')

  await repeated.fill('yan888 ')
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('原密码错误')

  await fieldWith(page, '请输入原密码').fill('123456')
  await topButtonWith(page, '保 存').tap()
  await signIn(page, '13800000003')
  await expect(toast(page)).toHaveText('账号或密码错误')
  await signIn(page, '13800000003', 'yan888 ')
  await expect(page.getByRole('navigation')).toBeVisible()
})

test('an outward phone leaves the pictures and the number to sign in with', async ({
  page,
  service,
}) => {
  const stored = () => service.call('company/admininfo', { unicode: 'U1003' }, 'U1001')
  const before = await stored()
  await openSignIn(page)
  await signIn(page, '13800000003')
  await take(page, ...feature('个人设置'))
  await expect(page.getByText('刚刚')).toBeVisible()
  await fieldWith(page, '对外联系电话').fill('023-63500000')
  await topButtonWith(page, '保 存').tap()
  await expect(toast(page)).toHaveText('保存成功')
  expect(await stored()).toEqual(before)

  await topButtonWith(page, '返回').tap()
  await topButtonWith(page, '个人设置').tap()
  await expect(fieldWith(page, '对外联系电话')).toHaveValue('023-63500000')
})
