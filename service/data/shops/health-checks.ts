/*
 * Offers health checks as packages at a choice of hospitals, and makes orders from the two.
 * `newHealthOrder` copies what an order has to show and works out the money, unpaid and dated now.
 * The sample orders take up to fourteen aunties from place 20 on, one to an order, and overwrite
 * both the payment and the date.
 */
import { companyCollection } from '../../base/memory'
import { day, dayText, midnight, now } from '../../base/time'
import { type Auntie, aunties } from '../aunties/aunties'

/**
 * The order matters: a package of three has the first three of these, so each larger one contains
 * the smaller.
 */
const examinations = [
  ['一般检查', '身高、体重、血压、内外科'],
  ['传染病筛查', '甲肝、戊肝、伤寒、痢疾'],
  ['胸部正位片', '肺结核及其他肺部疾病'],
  ['乙肝两对半', '乙型肝炎病毒感染'],
  ['幽门螺杆菌', '碳13呼气试验'],
  ['妇科检查', '常规检查、白带常规'],
  ['心电图和彩超', '心脏及肝、胆、胰、脾、肾'],
]

/**
 * The count appears in the text as well as choosing the rows, so it may not exceed the number of
 * examinations, or the text would promise more than the table lists.
 */
function introduction(count: number) {
  const rows = examinations
    .slice(0, count)
    .map(([name, what]) => `<tr><td>${name}</td><td>${what}</td></tr>`)
  return `<h3>套餐内容</h3><p>共${count}项，3个工作日出报告。</p><table width="100%"><tr><th>项目</th><th>检查内容</th></tr>${rows.join('')}</table>`
}

/** Prices are in cents, and come as numbers or as texts. */
export const packages = (
  [
    ['TJ01', '上岗基础套餐', 'stethoscope', 9950, 3],
    ['TJ02', '住家保姆套餐', 'hospital', '15000', 5],
    ['TJ03', '月嫂全面套餐', 'baby-bottle', 32800, 7],
  ] as const
).map(([inspectcode, inspectname, icon, price, count]) => ({
  inspectcode,
  inspectname,
  inspectimg: `checkups/${icon}.svg`,
  price,
  market: Number(price) * 2,
  introduce: introduction(count),
}))

/**
 * Counted from today, in the order given: 2 is the day after tomorrow.
 */
const inDays = (...days: number[]) => days.map(days => dayText(midnight(days)))

/**
 * A function and not a constant, so that the days on offer are worked out afresh at each call and
 * do not grow old while the program runs. A hospital with an empty list has no day to book.
 */
export const hospitals = () => [
  {
    areaid: 1,
    hospitalname: '康宁体检中心(渝中店)',
    address: '重庆市渝中区民权路28号3楼',
    phone: '023-63800301',
    remarks: '<p>周一至周日 7:30-11:00 接待，轨道2号线较场口站步行5分钟。</p>',
    maketimelist: inDays(2, 3, 4, 5, 6, 7, 8, 9),
  },
  {
    areaid: 2,
    hospitalname: '仁济医院体检科',
    address: '重庆市江北区建新东路66号',
    phone: '023-63800302',
    remarks: '',
    maketimelist: inDays(3, 6, 10, 13),
  },
  {
    areaid: 3,
    hospitalname: '康宁体检中心(南岸店)',
    address: '重庆市南岸区江南大道19号',
    phone: '',
    remarks: '<p>装修期间暂停预约。</p>',
    maketimelist: [],
  },
]

type Package = (typeof packages)[number]
type Hospital = ReturnType<typeof hospitals>[number]

/**
 * The price may be a text, hence `Number`: "15000" for two examinees makes 30000 cents. Hospital
 * and package are copied field by field, so the order keeps its wording whatever becomes of them.
 * Among the samples the first appointment lies three days ahead, the next three days back, and so
 * on in steps of six.
 */
export const newHealthOrder = (
  { inspectname, price }: Package,
  { hospitalname, address, phone }: Hospital,
  examinees: Auntie[],
  maketime: number,
) => ({
  appointment: { inspectname, hospitalname, address, phone, maketime },
  examinees: examinees.map(({ username, cardid }) => ({ username, cardid })),
  money: Number(price) * examinees.length,
  paid: false,
  createtime: now(),
})

/** Newest first. */
export const healthOrders = companyCollection(owner =>
  aunties(owner)
    .slice(20, 34)
    .map((auntie, index) => ({
      ...newHealthOrder(
        packages[index % 3] as Package,
        hospitals()[index % 2] as Hospital,
        [auntie],
        midnight(3 - index * 6),
      ),
      paid: true,
      createtime: now() - index * 6 * day,
    })),
)
