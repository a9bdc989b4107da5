/*
 * Plays two long stories through the app, where later steps use what earlier ones saved. `user`
 * ties a page to helpers that all go through `take`, so a tap or a text waits until the page is at
 * rest. `take` does not wait for its last step to have its effect, so an expectation follows
 * wherever a save must be through before the next reload.
 */
import type { Page } from '@playwright/test'
import { formatYMD, today } from '#/base/dates/dates'
import { expect, openHome, test } from './support/app'
import { field, inFront } from './support/find'
import { feature, type Step, take } from './support/way'

/** Works on whatever is in front, as a person does. */
function user(page: Page) {
  const front = page.locator(inFront)
  const tap = (...steps: Step[]) => take(page, ...steps)
  // Filling is passed as a step that resolves to nothing, so `take` waits for rest first and then
  // has nothing to tap.
  const type = (name: string | RegExp, text: string) =>
    take(page, front => field(front, name).fill(text))
  // The steps have to begin at what the page shows after a reload, not where the story was.
  async function startOver(...steps: Step[]) {
    await page.reload()
    await tap(...steps)
  }
  return { front, tap, type, startOver }
}

test('a new customer meets a new auntie, signs, pays, and it is in the ledger', async ({
  page,
}) => {
  const { front, tap, type, startOver } = user(page)
  await openHome(page)

  await tap('新录阿姨')
  await type('电话', '15400000001')
  await type('姓名', '王新来')
  await type('身份证', '500112197503090021')
  // Nobody picks the 籍贯: it has to follow from the number just typed.
  await expect(front.getByRole('button', { name: /籍贯 重庆市/ })).toBeVisible()
  await tap('保 存')
  await expect(front.getByRole('tab', { name: '求职信息', selected: true })).toBeVisible()

  await startOver(...feature('全部客户'))
  await tap('新录 客户', /^需求/, '月嫂', '确定', /^来源/, '地推活动', '确定')
  await type('姓名', '欧阳女士')
  await type('电话', '15400003333')
  await tap('保 存', '欧阳女士', '找阿姨/面试', '匹配面试', '王新来', /确定/)
  await tap(/^面试时间/, '确定')
  // A step given as text finds only buttons, tabs and menu entries, so this choice is looked up by
  // its text. '确定' and '确 定' are different names, as the match is exact.
  await tap(/^面试地址/, front => front.getByText('上门面试'), '确定', '确 定')
  await expect(front.getByRole('button', { name: /^王新来/ })).toBeVisible()

  await tap('添加 合同', /^合同类型/, '月嫂', '确定', /^合同期限/, '确定', /^服务人员/, '王新来')
  await type(/^客户手机/, '15400003333')
  await type(/^阿姨工资/, '6000')
  await type(/^月工作天数/, '26')
  await tap('保 存')
  await expect(front.getByRole('button', { name: '添加 合同' }).first()).toBeVisible()

  await startOver(...feature('合同管理'))
  await tap('刚签约', /^客户：欧阳女士.*王新来/, '换人/费用', '向客户收钱')
  await type(/^收款金额/, '1200.29')
  await tap('收款', '确认收款成功')
  await expect(front.getByRole('figure', { name: '结余' })).toContainText('1200.29')

  await startOver(...feature('门店流水'))
  await expect(front.getByRole('article').first()).toContainText(/欧阳女士.*\+1200\.29/)
})

test('a top-up pays for an order, which is served and counts in the statistics', async ({
  page,
}) => {
  const { front, tap, type, startOver } = user(page)
  /** What all orders of the week come to, and the commissions of one worker, in cents. */
  async function statistics() {
    // Waits for the amount to appear before reading it. Rounding removes what floating point adds:
    // 1.1 * 100 is 110.00000000000001.
    const cents = async (pattern: RegExp) => {
      await expect(front).toContainText(pattern)
      return Math.round(100 * Number((await front.textContent())?.match(pattern)?.[1]))
    }
    await startOver(...feature('业务统计'))
    await tap('销售统计')
    const sales = await cents(/订单总金额¥ ([\d.]+)/)
    await tap('服务提成')
    return { sales, commissions: await cents(/刘桂芳[^¥]*¥ ([\d.]+)/) }
  }
  // In the morning, so that the visit falls into the week that the statistics show.
  await page.clock.setFixedTime(`${formatYMD(today())}T08:00+08:00`)
  await openHome(page, '13800000004')
  // Other orders may count too, so only the difference is checked at the end.
  const before = await statistics()

  await startOver('代客下单', /余额：550/, '余额充值')
  await type('本金', '200')
  await tap(/^支付方式/, '确定', '确定', '确认')
  await expect(front.getByRole('button', { name: /^余额\(元\) 750/ })).toBeVisible()

  // 550 and the 200 just paid in make 750; less 612.34, that leaves 137.66.
  await tap('地址簿', '下单', /^服务项目/, '单次服务', /^日常保洁/, /^服务时间/, '确定')
  await type('购买金额(元)', '612.34')
  await tap(front => front.getByRole('switch', { name: /^使用账户余额/ }), '确 定')
  await expect(front.getByRole('button', { name: /^余额\(元\) 137.66/ })).toBeVisible()

  await tap('服务记录', '派单', '确认', '刘桂芳', '下一步')
  await type('刘桂芳', '80.5')
  await tap('确认')
  await tap(/^\d\d-\d\d 周/)
  for (const step of ['确认收到', '开始服务', '结束服务']) await tap(`点击${step}`, '确认')
  await expect(front.getByRole('heading', { name: '已完成' })).toBeVisible()

  // The order of 612.34 adds 61234 cents, and the 80.5 typed for the worker adds 8050.
  expect(await statistics()).toEqual({
    sales: before.sales + 61234,
    commissions: before.commissions + 8050,
  })
})
