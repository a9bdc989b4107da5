import { expect, holdBack, openFeature, requestsTo, test, toast } from '../support/app'
import { busy, cleaner } from '../support/common'
import { field, tab, topButton } from '../support/find'
import { take } from '../support/way'

const warning = '发现阿姨相关的圈子提醒，是否查看？'
/** Of whom an agency in the first company's alliances has warned. */
const reported = { name: '蒋玉芬', number: '500112197211080046' }

test('one agency founds an alliance, the other gets in, is warned of an auntie and leaves', async ({
  page: owner,
  context,
  service,
}) => {
  const saves = requestsTo(owner, 'unioncircle/circlesave')
  await openFeature(owner, '联盟圈')
  await take(owner, '创建联盟圈', '创建')
  await expect(toast(owner)).toHaveText('请阅读并同意《联盟圈免责声明》')
  await owner.getByRole('checkbox').check()
  await field(owner, '圈子名称').fill('两江同行')
  await take(owner, '创建')
  await expect(toast(owner)).toHaveText('请输入加入密码')
  await field(owner, '加入密码').fill('8899')
  await take(owner, '创建')
  await expect(topButton(owner, /管理圈子\s*两江同行/)).toBeVisible()
  expect(saves).toEqual([
    { circlename: '两江同行', jointype: 1, joinpwd: '8899', joinverify: 1, auntietip: 1 },
  ])

  const guest = await (await context.browser()?.newContext())?.newPage()
  if (!guest) throw new Error('There is no second phone')
  await openFeature(guest, '联盟圈', cleaner)
  await tab(guest, '圈子广场').tap()
  await take(guest, /加入圈子\s*两江同行/)
  await field(guest, '申请密码').fill('0000')
  await field(guest, '请输入申请留言').fill('杭州净安，请多关照')
  await guest.getByRole('checkbox').check()
  await take(guest, '提交申请', '确认')
  await expect(toast(guest)).toHaveText('申请密码错误')
  await field(guest, '申请密码').fill('8899')
  await take(guest, '提交申请', '确认')
  await expect(toast(guest)).toHaveText('申请成功')

  await take(owner, /管理圈子\s*两江同行/)
  await tab(owner, '等待审核').tap()
  await expect(owner.getByText('申请留言：杭州净安，请多关照')).toBeVisible()
  await take(owner, /通过\s*净安/, '确认')
  await expect(owner.getByText('空空如也~')).toBeVisible()
  await tab(owner, '圈子成员').tap()
  await expect(owner.getByRole('button', { name: '踢出圈子' })).toHaveText([/净安/])

  const { list } = await service.call('auntie/auntielist', { auntiestatus: '-1' })
  const { unicode, username, cardid } = list.find(({ cardid }: { cardid: string }) => cardid)
  const note = { unicode, blackstatus: 1, comment: '多次无故缺勤' }
  await service.call('auntiecomment/auntiecomment', note)
  await take(guest, '返回', '新录阿姨')
  await field(guest, '姓名').fill(username)
  await field(guest, '身份证').fill(cardid)
  await take(guest, '查看提醒')
  await expect(guest.getByText('多次无故缺勤')).toBeVisible()

  await take(guest, '返回')
  await expect(field(guest, '身份证')).toHaveValue(cardid)
  await take(guest, '返回', '联盟圈', /退出圈子\s*两江同行/, '确认')
  await expect(toast(guest)).toHaveText('退出成功')
  await expect(topButton(guest, '两江同行')).toBeHidden()
  const asked = { cardid, username, showlist: 0 }
  expect(await service.call('unioncircle/checkusertips', asked, 'U1004')).toEqual({ tipstatus: 0 })
  await guest.context().close()
})

test('a profile is saved with its logo and without the hidden password, also at the second try', async ({
  page,
  service,
}) => {
  const saves = requestsTo(page, 'unioncircle/circlesave')
  await openFeature(page, '联盟圈')
  await take(page, /管理圈子\s*山城/)
  await expect(field(page, '加入密码')).toHaveValue('123456')
  await expect(topButton(page, '保存')).toBeDisabled()
  await page.getByText('密码验证').tap()
  await field(page, '请输入圈子描述').fill('欢迎同行')
  await service.next({ path: 'unioncircle/circlesave', ...busy })
  await take(page, '保存')
  await expect(toast(page)).toHaveText('系统繁忙')
  await take(page, '保存')
  await expect(page.getByRole('paragraph').filter({ hasText: '欢迎同行' })).toBeVisible()
  expect(saves[1]).toEqual({
    circleid: 'L1000',
    circlelogo: 'logos/handshake.png',
    circledesc: '欢迎同行',
    jointype: 0,
    joinpwd: '',
    joinverify: 1,
    auntietip: 1,
  })
})

test('a late answer warns only of the person who is in the form by then', async ({ page }) => {
  const asked = requestsTo(page, 'unioncircle/checkusertips')
  const release = await holdBack(page, '**/unioncircle/checkusertips')
  await openFeature(page, '新录阿姨')
  await field(page, '身份证').fill(reported.number)
  await field(page, '姓名').fill(reported.name)
  await expect.poll(() => asked.length).toBe(1)
  for (const name of ['蒋', '蒋小', '蒋小芬']) await field(page, '姓名').fill(name)
  release()
  await expect(page.getByRole('img', { name: '联盟圈核验通过' })).toBeVisible()
  await expect(page.getByText(warning)).toBeHidden()
  expect(asked.map(({ username }) => username)).toEqual([reported.name, '蒋小芬'])

  await field(page, '姓名').fill(reported.name)
  await take(page, '取消', '有圈子提醒', '重新查询', '查看提醒')
  await expect(page.getByText('健康证经核实系伪造')).toBeVisible()
})
