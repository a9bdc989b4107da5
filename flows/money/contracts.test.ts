import type { Page } from '@playwright/test'
import { expect, type LocalService, openFeature, requestsTo, test, toast } from '../support/app'
import { busy, chooseFromMenu } from '../support/common'
import { fieldWith, menuItem, tab, topButton } from '../support/find'
import { Phone } from '../support/phone'

const figure = (page: Page, name: string) => page.getByRole('figure', { name }).locator('p')

async function openContract(page: Page, service: LocalService, unicode: string) {
  const contract = await service.call('contract/detail', { unicode })
  await openFeature(page, '合同管理')
  await page.getByRole('searchbox').fill(contract.customername)
  await topButton(page, '搜索').tap()
  await topButton(
    page,
    new RegExp(`${contract.customername}.*${contract.auntielist[0].username}`),
  ).tap()
  await expect(page.getByText(`(合同编号${contract.contractcode})`)).toBeVisible()
}

/** The auntie at this place of the picker, her pay, and the year from today. */
async function engage(page: Page, place: number, period: RegExp) {
  await topButton(page, /^服务人员/).tap()
  await expect(page.getByRole('heading', { name: '选择阿姨' })).toBeVisible()
  await page.getByRole('article').filter({ visible: true }).nth(place).tap()
  await fieldWith(page, '阿姨工资').fill('6000')
  await fieldWith(page, '月工作天数').fill('26')
  await topButton(page, period).tap()
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).tap()
  await expect(page.getByRole('dialog')).toBeHidden()
}

/** What a colleague does on H10002. Gives the name of the auntie who serves there from now on. */
async function replaceAuntie(service: LocalService, terms: object = {}): Promise<string> {
  const { auntielist } = await service.call('contract/detail', { unicode: 'H10002' })
  const { list } = await service.call('auntie/auntielist', { limit: 2 })
  const coming = list.find(
    ({ unicode }: { unicode: string }) => unicode !== auntielist[0].auntieunicode,
  )
  await service.call('contract/changeauntie', {
    ...{ unicode: 'H10002', auntieunicode: coming.unicode, wages: 5000, workdays: 26 },
    ...{ stime: '2021-01-01', etime: '2099-12-31' },
    ...terms,
  })
  return coming.username
}

async function changeStatus(page: Page, step: string) {
  await topButton(page, '更改合同状态').tap()
  await topButton(page, step).tap()
}

test('a contract from its signing to its refund, with the balance right at every step', async ({
  page,
  service,
}) => {
  const bookings = requestsTo(page, 'finance/pay')
  const balance = figure(page, '结余')
  await openContract(page, service, 'H10002')
  await topButton(page, /^客户/).tap()
  await page.getByText('合同记录').tap()
  await topButton(page, '添加 合同').tap()
  await topButton(page, '保 存').tap()
  await expect(toast(page)).toHaveText('请输入客户手机')
  await fieldWith(page, '客户手机').fill('13912345678')
  await fieldWith(page, '客户姓名').fill('欧阳女士')
  await topButton(page, /^合同类型/).tap()
  await topButton(page, '月嫂').tap()
  await topButton(page, '确定').tap()
  await engage(page, 0, /^合同期限/)
  await service.next({ path: 'contract/contractsave', ...busy })
  await topButton(page, '保 存').tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await topButton(page, '保 存').evaluate((save: HTMLElement) => [save.click(), save.click()])
  await expect(toast(page)).toHaveText('新合同添加成功')

  const entry = page.getByRole('article').filter({ hasText: '欧阳女士' })
  await expect(entry).toHaveCount(1)
  await entry.getByRole('img', { name: '服务中' }).tap()
  await tab(page, '换人/费用').tap()
  await expect(balance).toHaveText('0')
  await changeStatus(page, '开始服务')
  await topButton(page, '向客户收钱').tap()
  await fieldWith(page, '收款金额').fill('19.99')
  await topButton(page, '收款').tap()
  await topButton(page, '确认收款成功').tap()
  await expect(balance).toHaveText('19.99')
  await changeStatus(page, '暂停服务')
  await expect(page.getByText('已暂停').last()).toBeVisible()
  await changeStatus(page, '继续服务')
  await expect(toast(page)).toHaveText('继续成功')

  await topButton(page, '换人').tap()
  await engage(page, 1, /^上下户时间/)
  await topButton(page, '确定').tap()
  await expect(figure(page, '向他/她支出')).toHaveCount(3)
  await topButton(page, '向阿姨支出').tap()
  await page.getByRole('menuitem').nth(1).tap()
  await fieldWith(page, '付款金额').fill('5')
  await topButton(page, '付款').tap()
  await expect(figure(page, '向他/她支出')).toHaveText(['0', '0', '5'])
  await expect(balance).toHaveText('19.99')

  const cancel = async () => {
    await changeStatus(page, '取消合同')
    await topButton(page, '客户自己原因').tap()
    await fieldWith(page, '退款金额').fill('-5')
    await topButton(page, '确定').tap()
    await expect(toast(page)).toHaveText('请输入正确的退款金额')
    await fieldWith(page, '退款金额').fill('0.29')
    await topButton(page, '确定').tap()
  }
  await cancel()
  await expect(balance).toHaveText('19.7')
  await cancel()
  await expect(toast(page)).toHaveText('合同已取消')
  await topButton(page, '取消').tap()
  await expect(balance).toHaveText('19.7')
  await page.goBack()
  await expect(entry.getByRole('img', { name: '已取消' })).toBeVisible()

  for (const title of ['合同详情', '合同管理', '门店管理']) {
    await page.goBack()
    await expect(page.getByRole('heading', { name: title })).toBeVisible()
  }
  await topButton(page, '门店流水').tap()
  await expect(page.getByRole('article')).toContainText([
    /退服务费.*客户自己原因.*-0\.29/,
    /阿姨工资.*-5账户/,
    /\+19\.99/,
  ])
  const hers = await service.call('finance/paylist', { unicode: bookings[1]?.unicode, limit: 1 })
  expect(hers.list).toMatchObject([{ totalmoney: 500 }])
})

test.describe('on a phone abroad', () => {
  test.use({ timezoneId: 'Asia/Bangkok' })

  test('a contract with all terms and a second auntie is the same after saving it untouched', async ({
    page,
    service,
  }) => {
    const read = () => service.call('contract/detail', { unicode: 'H10002' })
    const { customerid } = await read()
    const period = { unicode: 'H10002', stime: '2020-02-29', etime: '2099-12-31' }
    const pay = { wages: 6000, workdays: 24, auntieagencyfee: 0 }
    const terms = { deposit: 0, remain: 5, livetype: 0, wagespaytime: 8, agencyfee: 900 }
    const texts = { prechildbirth: '2020-03-01', supplementary: '一\n二', remark: '内部' }
    await service.call('contract/contractsave', { ...period, ...pay, ...terms, ...texts })
    await replaceAuntie(service, { ...period, ...pay, stime: '2021-01-01', wages: 7000 })
    const before = await read()

    const saves = requestsTo(page, 'contract/contractsave')
    await openContract(page, service, 'H10002')
    await topButton(page, '修改合同').tap()
    await topButton(page, '保 存').tap()
    await expect(toast(page)).toHaveText('合同修改成功')
    expect(saves).toMatchObject([{ ...period, ...terms, ...texts, customerid, wages: 7000 }])
    expect(saves[0]).not.toHaveProperty('customermobile')
    expect(await read()).toEqual(before)
  })
})

test('a wage is not saved unseen for the auntie who took the place of another', async ({
  page,
  service,
}) => {
  const saves = requestsTo(page, 'contract/contractsave')
  await openContract(page, service, 'H10002')
  await topButton(page, '修改合同').tap()
  await fieldWith(page, '阿姨工资').fill('9876')
  const coming = await replaceAuntie(service)
  await topButton(page, '保 存').tap()
  await expect(toast(page)).toHaveText('服务人员已更换，请核对后再保存')
  expect(saves).toEqual([])
  await expect(page.getByText(coming)).toBeVisible()
  await topButton(page, '保 存').tap()
  await expect(toast(page)).toHaveText('合同修改成功')
})

test('an auntie whom a colleague has just put on a contract is not replaced unseen', async ({
  page,
  service,
}) => {
  const changes = requestsTo(page, 'contract/changeauntie')
  await openContract(page, service, 'H10002')
  await tab(page, '换人/费用').tap()
  await topButton(page, '换人').tap()
  await engage(page, 3, /^上下户时间/)
  const coming = await replaceAuntie(service)
  await topButton(page, '确定').tap()
  await expect(toast(page)).toHaveText(`服务人员已更换为【${coming}】，请核对后再保存`)
  expect(changes).toEqual([])
  await topButton(page, '确定').tap()
  await expect(toast(page)).toHaveText('更换阿姨成功')
})

test('the contract of an auntie who is deleted goes from the list that led to her', async ({
  page,
  service,
}) => {
  const { customername, auntielist } = await service.call('contract/detail', { unicode: 'H10002' })
  await openContract(page, service, 'H10002')
  await topButton(page, /^阿姨/).tap()
  await chooseFromMenu(page, '删除阿姨')
  await topButton(page, '确认').tap()
  await expect(toast(page)).toHaveText('删除成功')
  await page.goBack()
  const row = new RegExp(`${customername}.*${auntielist[0].username}`)
  await expect(page.getByRole('heading', { name: '合同管理' })).toBeVisible()
  await expect(page.getByRole('button', { name: row })).toHaveCount(0)
})

test("an auntie's salaries are corrected from the customer's contracts, also after a failure", async ({
  page,
  service,
}) => {
  await openContract(page, service, 'H10002')
  await topButton(page, /^客户/).tap()
  await page.getByText('合同记录').tap()
  await topButton(page, /^阿姨1/).tap()
  await fieldWith(page, '应发工资').fill('7123')
  await fieldWith(page, '实发工资').fill('-5')
  await service.next({ path: 'contract/auntieupdate', ...busy })
  await topButton(page, '确定').tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await topButton(page, '确定').tap()
  await expect(page.getByText('应发工资: 7123元 实发工资: 0元')).toBeVisible()
})

test('an invitation to comment is for the auntie who was picked, and tells her surname alone', async ({
  page,
  service,
  address,
}) => {
  const phone = new Phone(page, 'android', new URL(address).origin)
  await phone.switchOn()
  const { auntielist } = await service.call('contract/detail', { unicode: 'H10002' })
  const { auntieunicode, username } = auntielist[1]
  await openContract(page, service, 'H10002')
  await tab(page, '换人/费用').tap()
  await topButton(page, '更多').tap()
  await menuItem(page, '邀请客户评价').tap()
  await menuItem(page, username).tap()
  await topButton(page, '短信').tap()
  await expect(toast(page)).toHaveText('发送短信成功')

  const [{ url } = {}] = phone.callsTo('AppLauncher.openUrl')
  expect(new URL(String(url)).searchParams.get('body')).toMatch(
    new RegExp(`请您对${username[0]}阿姨的服务做一下评价吧～http.*${auntieunicode}`),
  )
})

test('an electronic contract takes a real name and some of the allowance', async ({
  page,
  service,
}) => {
  await openContract(page, service, 'H10003')
  await expect(topButton(page, /甲方/)).toContainText(/甲方：.+\(已签约\).*丙方：.+\(已签约\)/)
  const info = await service.call('user/info', {}, 'U1001')
  const launched = page.getByText(/^\/pages\/launcher\//)
  async function sign(company: object) {
    const data = { ...info, companyinfo: { ...info.companyinfo, ...company } }
    await service.next({ path: 'user/info', data })
    await topButton(page, '签署远程电子合同').tap()
  }

  await sign({ realnamestatus: 0 })
  await topButton(page, '开始认证').tap()
  await expect(launched).toHaveText(/qiye-realname\?unicode=C1001&unicode_type=1$/)
  await topButton(page, '接受').tap()
  await expect(launched).toBeHidden()

  await sign({ econtract_left_count: 0 })
  await expect(toast(page)).toHaveText('电子合同剩余数量不足，请联系您的专有客服咨询！')

  await sign({ econtract_left_count: 1 })
  await expect(launched).toHaveText(
    /create-contract\?contract_unicode=H10003&company_unicode=C1001$/,
  )
  const contract = await service.call('contract/detail', { unicode: 'H10003', showecontract: 1 })
  const econtracts = [...contract.econtracts, { unicode: 'E2' }]
  await service.next({ path: 'contract/detail', data: { ...contract, econtracts } })
  await topButton(page, '接受').tap()
  await expect(page.getByRole('heading', { name: '签署远程电子合同(2)' })).toBeVisible()

  // Who came back only to look something up makes it in WeChat later.
  const later = { ...contract, econtracts: [...econtracts, { unicode: 'E3' }] }
  await service.next({ path: 'contract/detail', times: 9, data: later })
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByRole('heading', { name: '签署远程电子合同(3)' })).toBeVisible()

  // What was learnt last stands in for an answer that fails.
  await service.next({ path: 'user/info', status: 500 })
  await topButton(page, '签署远程电子合同').tap()
  await expect(launched).toHaveText(/create-contract/)
})

test('who has signed an electronic contract in WeChat is shown so after the return', async ({
  page,
  service,
}) => {
  const contract = await service.call('contract/detail', { unicode: 'H10004', showecontract: 1 })
  await openContract(page, service, 'H10004')
  await expect(topButton(page, /甲方/)).toContainText('未')
  await topButton(page, /甲方/).tap()
  const [econtract] = contract.econtracts
  const users = [{ user_party: '甲方', name: '李女士', signtime: 1_700_000_000 }]
  const econtracts = [{ ...econtract, users }]
  await service.next({ path: 'contract/detail', times: 9, data: { ...contract, econtracts } })
  await topButton(page, '接受').tap()
  await expect(topButton(page, /甲方/)).toContainText('李女士(已签约)')
})

test('a number typed into a filled row replaces the old one, and what is no number is not saved', async ({
  page,
  service,
}) => {
  const saves = requestsTo(page, 'contract/contractsave')
  const bookings = requestsTo(page, 'finance/pay')
  await openContract(page, service, 'H10002')
  await topButton(page, '修改合同').tap()
  const fee = fieldWith(page, '客户服务费')
  await fee.tap()
  await page.keyboard.type('1920.5')
  await topButton(page, '保 存').tap()
  await expect(toast(page)).toHaveText('客户服务费(元): 请输入整数')
  await fee.tap()
  await page.keyboard.type('１，５００元')
  await topButton(page, '保 存').tap()
  await expect(toast(page)).toHaveText('合同修改成功')
  expect(saves).toMatchObject([{ agencyfee: 1500 }])

  await tab(page, '换人/费用').tap()
  await topButton(page, '向客户收钱').tap()
  await fieldWith(page, '收款金额').tap()
  await page.keyboard.type('500')
  await topButton(page, '收款').tap()
  await topButton(page, '确认收款成功').tap()
  await expect.poll(() => bookings).toMatchObject([{ totalmoney: 500 }])
})
