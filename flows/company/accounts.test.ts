import { expect, openSignIn, signIn, stopClock, test, toast } from '../support/app'

test('an owner registers a company, told one by one what is missing', async ({ page, service }) => {
  await openSignIn(page)
  await page.getByRole('button', { name: '家政公司注册' }).tap()
  const done = page.getByRole('button', { name: '完 成' })
  const fill = async (row: string, value: string, missing: string) => {
    await done.tap()
    await expect(toast(page)).toHaveText(missing)
    await page.getByRole('textbox', { name: row }).fill(value)
  }
  await fill('公司全称', '安心家政服务有限公司', '请输入公司完整名称')
  await fill('管理员姓名', '王秀英', '请输入公司负责人姓名')
  await fill('手机号', '13900000001', '请输入负责人手机号')
  await page.getByRole('button', { name: '获取验证码' }).tap()
  await expect(toast(page)).toHaveText('发送成功')
  await fill('验证码', await service.code('register', '13900000001'), '请输入验证码')
  await fill('密码', '  ', '请设置负责人登录密码')
  // Keyboards add a blank, which the sign-in leaves out.
  await fill('密码', 'abc123 ', '请设置负责人登录密码')
  await done.tap()
  await expect(toast(page)).toHaveText('注册成功')

  await signIn(page, '13900000001', 'abc123 ')
  await expect(page.getByRole('navigation')).toBeVisible()
})

test('a forgotten password is set anew, and a failure takes nothing typed away', async ({
  page,
  context,
  service,
}) => {
  await openSignIn(page)
  await page.getByPlaceholder('请输入手机号').fill('139')
  await page.getByRole('button', { name: '忘记密码?' }).tap()
  await page.getByPlaceholder('请输入手机号码').fill('138 0000 0001')
  await page.getByRole('button', { name: '获取验证码' }).tap()
  await expect(toast(page)).toHaveText('发送成功')
  await page.getByPlaceholder('请输入验证码').fill('000000')
  await page.getByPlaceholder('请设置新密码').fill('new123')
  const done = page.getByRole('button', { name: '完 成' })
  await done.tap()
  await expect(toast(page)).toHaveText('验证码错误或已失效')

  await page.getByPlaceholder('请输入验证码').fill(await service.code('resetpwd', '13800000001'))
  await context.setOffline(true)
  await done.tap()
  await expect(toast(page)).toHaveText('网络连接异常, 请重试!')
  await context.setOffline(false)
  await done.tap()
  await expect(toast(page)).toHaveText('新密码设置成功')
  await expect(page.getByRole('heading', { name: '忘记密码' })).toBeHidden()

  await page.getByPlaceholder('请输入密码').fill('new123')
  await page.getByRole('button', { name: '登 录' }).tap()
  await expect(page.getByRole('navigation')).toBeVisible()
})

test('a code is sent to mobile numbers only, and once a minute', async ({ page, service }) => {
  const calls: string[] = []
  page.on('request', request => calls.push(new URL(request.url()).pathname))
  await openSignIn(page)
  await page.getByRole('button', { name: '忘记密码?' }).tap()
  const mobile = page.getByPlaceholder('请输入手机号码')
  const send = page.getByRole('button', { name: '获取验证码' })
  await expect(send).toBeDisabled()
  for (const wrong of ['1380', '12800000001', '138000000011']) {
    await mobile.fill(wrong)
    await send.tap()
    await expect(toast(page)).toHaveText('填写正确的手机号')
  }
  expect(calls).not.toContain('/api/v1/sms/send')

  await stopClock(page)
  await service.next({ path: 'sms/send', status: 500 })
  await mobile.fill('13800000001')
  await send.tap()
  await expect(page.getByRole('button', { name: '正在发送...' })).toBeDisabled()
  await expect(toast(page)).toContainText('请重试!')
  await page.clock.runFor(1000)
  await mobile.fill('13800000002')
  await expect(page.getByRole('button', { name: '59秒' })).toBeDisabled()
  // As after a while in the background.
  await page.clock.fastForward(59_000)
  await mobile.fill('13800000001')
  await send.tap()
  await expect(toast(page)).toHaveText('发送成功')
})
