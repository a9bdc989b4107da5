import { firstPerson } from './screens/screen'
import { expect, openHome, requestsTo, test } from './support/app'
import { field, inFront, topButton } from './support/find'
import { feature, type Step, take } from './support/way'

type Data = Record<string, unknown>

interface Edit {
  way: Step[]
  /** What the form is loaded with. */
  loads: string
  saves: string
  /**
   * What a colleague saves while the form is open: under each key a value of its own, so that a form
   * which loses one or takes one for another sends something else.
   */
  theirs: Data
  /** The same for what travels only when somebody picks another. */
  kept?: Data
  /** Where the user writes something else than the colleague, and the button that saves. */
  typed: string
  done: string
}

const place = {
  provinceid: 510000,
  cityid: 510100,
  areaid: 510104,
  address: '红星路三段1号',
  geolng: '104.08',
  geolat: '30.65',
}

const edits: Record<string, Edit> = {
  auntie: {
    way: [...feature('全部阿姨'), firstPerson, '编辑', '个人资料'],
    loads: 'auntie/detail',
    saves: 'auntie/savepersoninfo',
    theirs: {
      ...{ school: 5, marital: 3, language: '2,4', introduce: '会做川菜', visa: '日本' },
      ...{ curprovince: 510000, curcity: 510100, curarea: 510104, curaddress: '红星路三段1号' },
      ...{ geolng: '104.08', geolat: '30.65', familymembers: '一儿一女' },
      ...{ heightcm: 161, weightkg: 56, bloodtype: 1, interalcomment: '同事写的' },
    },
    typed: '您可以填写内部备注',
    done: '下一步',
  },
  customer: {
    way: [...feature('全部客户'), /女士|先生/, '更多', '编辑'],
    loads: 'customer/detail',
    saves: 'customer/saveinfo',
    theirs: {
      // The source is a new one, which the app has not heard of.
      ...{ customercode: 'KH7', customername: '欧阳女士', employ: 'E1001,E1003', sourcecode: '99' },
      ...{ adminunicode: 'U1003', ...place, remark: '有一只猫', areanum: 91, familynum: 6 },
      ...{ familymembers: '三代同堂', prechildbirth: '2031-02-03', childbirth: '2024-05-06' },
      ...{ experience: 3, school: 5, livetype: 3, sex: 1, agemin: 31, agemax: 47 },
      ...{ wagemin: 5100, wagemax: 7300, rest: '同事写的', workcontent: '买菜' },
      ...{ cardname: '欧阳兰', cardid: '510104198203040021', cardimg: 'cards/front.jpg' },
      ...{ cardprovinceid: 510000, cardcityid: 510100, birthday: '1982-03-04' },
      customerstatus: 3,
    },
    typed: '休息时间',
    done: '保 存',
  },
  contract: {
    way: [...feature('合同管理'), /^客户：陈女士\(养老护理员/, '修改合同'],
    loads: 'contract/detail',
    saves: 'contract/contractsave',
    theirs: {
      ...{ stime: '2020-02-29', etime: '2099-12-31', agencyfee: 901, auntieagencyfee: 302 },
      ...{ wages: 6003, workdays: 24, wagespaytime: 8, prechildbirth: '2020-03-01' },
      ...{ deposit: 105, remain: 706, livetype: 2, supplementary: '一\n二', remark: '同事写的' },
    },
    typed: '内部备注',
    done: '保 存',
  },
  employee: {
    way: [...feature('员工设置'), '陈志远(店长)'],
    loads: 'company/admininfo',
    saves: 'company/adminupdateinfo',
    theirs: {
      ...{ nickname: '陈老师', truename: '陈远', mobile: '13900000021', storeid: 103 },
      ...{ avatar: 'male/U1009.png', qrcode: 'codes/U1009.svg', cardid: '510104198203040021' },
      ...{ remarks: '同事写的', status: 0, masterstatus: 0, ayinum: 41, customernum: 32 },
    },
    typed: '备注',
    done: '保 存',
  },
  store: {
    way: [...feature('门店设置'), /^江北分店/],
    loads: 'company/storeinfo',
    saves: 'company/storeupdateinfo',
    theirs: { storename: '同事写的', contactphone: '023-1234', ...place },
    typed: '门店名称',
    done: '保 存',
  },
  job: {
    way: [...feature('公司设置'), '服务项目', /^日常保洁/],
    loads: 'employ/employinfo',
    saves: 'employ/employsave',
    theirs: {
      ...{ employname: '擦窗', type: 1, imgurl: 'jobs/broom.svg', comment: '同事写的' },
      ...{ unit: 1002, usemin: 150, minnum: 3, unitprice: 77 },
    },
    typed: '请输入对该类服务项目的描述',
    done: '确 定',
  },
  account: {
    way: [...feature('公司设置'), '设置资金帐户和收款二维码', /^微信收款码/],
    loads: 'finance/accountlist',
    saves: 'finance/accountsave',
    theirs: { accountcode: 'A1003', accountname: '同事写的', status: 0 },
    kept: { bindstore: 1, storelist: '102,103', qrcode: 'codes/A1004.svg' },
    typed: '账户名称',
    done: '保 存',
  },
  alliance: {
    way: [...feature('联盟圈'), /管理圈子\s*山城/],
    loads: 'unioncircle/circledetail',
    saves: 'unioncircle/circlesave',
    theirs: {
      ...{ circlelogo: 'logos/broom.svg', circledesc: '同事写的' },
      ...{ jointype: 1, joinpwd: '8765', joinverify: 0 },
    },
    typed: '请输入圈子描述',
    done: '保存',
  },
  company: {
    way: feature('公司设置'),
    loads: 'company/configinfo',
    saves: 'company/configsave',
    theirs: {
      ...{ ordermodel: 0, ordermodelname: '同事写的', auntiemodel: 1, auntiemodelname: '师傅' },
      ...{ apptpl: 1, auntietips: '已核验' },
    },
    kept: { logoimg: 'logos/broom.svg', appstartimg: 'logos/video-camera.svg' },
    typed: '订单模块名称',
    done: '保 存',
  },
}

/** The user's text wins where both have written. */
const withMine = <T>(data: T): T =>
  JSON.parse(JSON.stringify(data).replaceAll('同事写的', '我写的'))

for (const [name, edit] of Object.entries(edits)) {
  test(`two people change one ${name}, and both changes stay`, async ({ page, service }) => {
    const { saves, theirs, kept } = edit
    const asked = requestsTo(page, edit.loads)
    await openHome(page)
    await take(page, ...edit.way)
    const row = field(page.locator(inFront), edit.typed)
    await expect(row).toBeVisible()
    const request = asked.at(-1) ?? {}
    async function load() {
      const { updatetime, ...stored } = await service.call(edit.loads, request, 'U1001')
      return stored
    }
    await service.call(saves, { ...request, ...theirs, ...kept }, 'U1001')
    const expected = withMine(await load())
    const sent = requestsTo(page, saves)
    await row.fill('我写的')
    await topButton(page, edit.done).tap()
    await expect.poll(load).toEqual(expected)
    await expect.poll(() => sent).toMatchObject([withMine(theirs)])
  })
}
