import { expect, openHome, requestsTo, test } from './support/app'
import { field, inFront, topButton } from './support/find'
import { feature, type Step, take } from './support/way'

type Data = Record<string, unknown>

interface Edit {
  way: Step[]
  /** What the form is loaded with. */
  loads: string
  /** How a colleague changes the record while the form is open. */
  saves: string
  theirs: (stored: Data) => Data
  /** What must be left of that. */
  stays: Data
  /** Where the user types meanwhile, and the button that saves. */
  typed: string
  done: string
}

const firstPerson: Step = front => front.getByRole('article').getByRole('button').first()

const dayOf = (seconds: unknown) => new Date(Number(seconds) * 1000).toISOString().slice(0, 10)

const edits: Record<string, Edit> = {
  auntie: {
    way: [...feature('全部阿姨'), firstPerson, '编辑', '个人资料'],
    loads: 'auntie/detail',
    saves: 'auntie/savepersoninfo',
    theirs: ({ school, marital }) => ({ school, marital, introduce: '同事写的' }),
    stays: { introduce: '同事写的' },
    typed: '您可以填写内部备注',
    done: '下一步',
  },
  customer: {
    way: [...feature('全部客户'), /女士|先生/, '更多', '编辑'],
    loads: 'customer/detail',
    saves: 'customer/saveinfo',
    theirs: () => ({ customername: '同事改的', customerstatus: 3 }),
    stays: { customername: '同事改的', customerstatus: 3 },
    typed: '休息时间',
    done: '保 存',
  },
  contract: {
    way: [...feature('合同管理'), /^客户：陈女士\(养老护理员/, '修改合同'],
    loads: 'contract/detail',
    saves: 'contract/contractsave',
    theirs: ({ auntielist, stime, etime, ...stored }) => ({
      ...stored,
      ...Object(auntielist)[0],
      stime: dayOf(stime),
      etime: dayOf(etime),
      agencyfee: 1234,
    }),
    stays: { agencyfee: 1234 },
    typed: '内部备注',
    done: '保 存',
  },
  employee: {
    way: [...feature('员工设置'), '陈志远(店长)'],
    loads: 'company/admininfo',
    saves: 'company/adminupdateinfo',
    theirs: stored => ({ ...stored, status: 0 }),
    stays: { status: 0 },
    typed: '备注',
    done: '保 存',
  },
  store: {
    way: [...feature('门店设置'), /^江北分店/],
    loads: 'company/storeinfo',
    saves: 'company/storeupdateinfo',
    theirs: () => ({ contactphone: '023-1234' }),
    stays: { contactphone: '023-1234' },
    typed: '门店名称',
    done: '保 存',
  },
  job: {
    way: [...feature('公司设置'), '服务项目', /^日常保洁/],
    loads: 'employ/employinfo',
    saves: 'employ/employsave',
    theirs: () => ({ unitprice: 77 }),
    stays: { unitprice: 77 },
    typed: '请输入对该类服务项目的描述',
    done: '确 定',
  },
  account: {
    way: [...feature('公司设置'), '设置资金帐户和收款二维码', /^平台收款码/],
    loads: 'finance/accountlist',
    saves: 'finance/accountsave',
    theirs: ({ list }) => ({ accountcode: Object(list)[0].accountcode, status: 0 }),
    stays: {
      list: expect.arrayContaining([expect.objectContaining({ accountname: '我写的', status: 0 })]),
    },
    typed: '账户名称',
    done: '保 存',
  },
  company: {
    way: feature('公司设置'),
    loads: 'company/configinfo',
    saves: 'company/configsave',
    theirs: ({ auntiemodelname, ordermodelname }) => ({
      auntiemodelname,
      ordermodelname,
      auntietips: '同事写的',
    }),
    stays: { auntietips: '同事写的' },
    typed: '订单模块名称',
    done: '保 存',
  },
}

for (const [name, edit] of Object.entries(edits)) {
  test(`two people change one ${name}, and both changes stay`, async ({ page, service }) => {
    const asked = requestsTo(page, edit.loads)
    await openHome(page)
    await take(page, ...edit.way)
    const row = field(page.locator(inFront), edit.typed)
    await expect(row).toBeVisible()
    const request = asked.at(-1) ?? {}
    const load = () => service.call(edit.loads, request, 'U1001')
    await service.call(edit.saves, { ...edit.theirs(await load()), ...request }, 'U1001')
    await row.fill('我写的')
    await topButton(page, edit.done).tap()
    await expect.poll(async () => JSON.stringify(await load())).toContain('我写的')
    expect(await load()).toMatchObject(edit.stays)
  })
}
