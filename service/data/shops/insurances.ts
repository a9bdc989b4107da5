/*
 * Describes insurance products and turns orders for them into policies with a term, a price and
 * the people insured. `newPolicy` does the reckoning and `newInsured` makes each entry of the
 * people. The sample policies of a company use both, then adjust payment and one departure
 * afterwards. Times are in seconds, product prices in yuan, and the money of a policy in cents.
 */
import { companyCollection } from '../../base/memory'
import { day, hour, midnight, now } from '../../base/time'
import { type Auntie, aunties } from '../aunties/aunties'

/**
 * `newPolicy` finds the insurer by comparing this code with the `insurancetype` of the product.
 */
export const insurers = [
  { code: 1, name: '安和保险' },
  { code: 2, name: '华泽人寿' },
  { code: 3, name: '瑞丰财险' },
]

const accident = (amount: string) => ({
  name: '意外身故、伤残',
  defaultValue: amount,
  description: '在服务期间及上下班途中遭受意外伤害，按伤残等级给付。',
})
const medical = (amount: string) => ({
  name: '意外医疗',
  defaultValue: amount,
  description: '二级及以上公立医院，每次免赔100元，其余按90%赔付。',
})
const liability = (amount: string) => ({
  name: '第三者责任',
  defaultValue: amount,
  description: '因工作过失造成雇主人身伤害或财产损失，<b>不含</b>现金、首饰和古玩。',
})
const tips = [
  '被保险人年龄为18至65周岁，身体健康，能正常工作。',
  '保单于支付次日零时生效，生效后不可退保。',
  '出险后请在48小时内报案，并保留病历和发票原件。',
]

/** Prices are in yuan, and come as numbers or as texts. */
export const insuranceProducts = [
  {
    insurancetype: 1,
    insurancecode: 'AH01',
    insurancename: '家政无忧基础版',
    recommend: '保洁、钟点工首选，可按天投保',
    daymoney: 1.5,
    monthmoney: '16.9',
    yearmoney: 128,
    protectItems: [accident('20万元'), medical('2万元'), liability('5万元')],
    tips,
  },
  {
    insurancetype: 1,
    insurancecode: 'AH02',
    insurancename: '家政无忧尊享版',
    recommend: '住家保姆、护工适用，年单可换人3次',
    daymoney: 0,
    monthmoney: 29.9,
    yearmoney: 268,
    protectItems: [accident('50万元'), medical('5万元'), liability('20万元')],
    tips: [...tips, '按年投保的保单可以申请换人，次日生效。'],
  },
  {
    insurancetype: 2,
    insurancecode: 'HZ01',
    insurancename: '母婴护理责任险',
    recommend: '月嫂、育婴师专属，仅按年投保',
    daymoney: 0,
    monthmoney: 0,
    yearmoney: '365',
    protectItems: [accident('30万元'), liability('50万元')],
    tips,
  },
  {
    insurancetype: 2,
    insurancecode: 'HZ02',
    insurancename: '短工意外险',
    recommend: '开荒、擦玻璃等临时用工',
    daymoney: 3.3,
    monthmoney: 0,
    yearmoney: 0,
    protectItems: [],
    tips: [],
  },
]

type Product = (typeof insuranceProducts)[number]

/** By `yearmonth`. */
export const periods = ['year', 'month', 'day'] as const

export type Insured = ReturnType<typeof newInsured>

/**
 * From 0 to Infinity covers any moment, so somebody who was there from the start and stays needs
 * no special case. JSON has no Infinity and would write null.
 */
export const newInsured = (id: number, { usercode, username, cardid }: Auntie) => ({
  id,
  usercode,
  username,
  cardid,
  /** When a substitution puts her on, and when one takes her off. */
  joins: 0,
  leaves: Infinity,
})

export type Policy = ReturnType<typeof newPolicy>

/**
 * What is chosen before anything is worked out. `yearmonth` is a place in `periods`, 0 for year, 1
 * for month and 2 for day, and `quantity` counts days or months accordingly.
 */
type Order = {
  id: number
  product: Product
  yearmonth: number
  quantity: number
  insured: Insured[]
}

/**
 * Two months bought on 10 March run from 11 March 00:00:00 to 10 May 23:59:59. The fields of the
 * order are carried over as they are, so the policy shares its `insured` array with the caller.
 */
export function newPolicy(order: Order, createtime = now()) {
  const { id, product, yearmonth, quantity, insured } = order
  // A number outside `periods` is treated as a year.
  const period = periods[yearmonth] ?? 'year'
  const start = new Date(createtime * 1000)
  // Hour 24 rolls over to the next midnight in local time, so cover begins the day after the
  // purchase.
  start.setHours(24, 0, 0, 0)
  // A copy, because the setters below change the date in place and would move the start as well.
  const end = new Date(start)
  // Calendar steps instead of multiples of 24 hours: the end stays at midnight even where clocks
  // change in between.
  if (period === 'day') end.setDate(end.getDate() + quantity)
  else end.setMonth(end.getMonth() + (period === 'year' ? 12 : quantity))
  // The price is looked up by the name of the period and may be a text. Two months at "16.9" for
  // two people come to 6760 cents; rounding removes what floating point leaves over. One second
  // less than the end keeps the term within its last day.
  return {
    ...order,
    insuranceno: `TB${26_000_000 + id}`,
    insurer: insurers.find(({ code }) => code === product.insurancetype)?.name,
    money: Math.round(Number(product[`${period}money`]) * 100 * quantity * insured.length),
    starttime: start.getTime() / 1000,
    endtime: end.getTime() / 1000 - 1,
    paid: false,
    /** In whose name the invoice is written, if not the company's. */
    title: undefined as string | undefined,
    substitutes: 0,
    max_substitutes: period === 'year' ? 3 : 0,
    createtime,
  }
}

/**
 * Differs from `insuranceno`: policy 900 of AH01 is AH0188000900 here and TB26000900 there.
 */
export const policyNo = ({ id, product }: Policy) => `${product.insurancecode}${88_000_000 + id}`

/** Newest first. */
export const policies = companyCollection(owner => {
  const people = aunties(owner)
  if (!people.length) return []
  // Days ago, product, period, quantity, number of aunties.
  const orders = [
    [0, 0, 1, 2, 2],
    [1, 1, 0, 1, 3],
    [3, 3, 2, 5, 1],
    [4, 0, 2, 30, 1],
    [9, 2, 0, 1, 1],
    [20, 0, 1, 1, 2],
    [45, 1, 1, 6, 1],
    [70, 0, 0, 1, 2],
    [110, 0, 1, 3, 1],
    [200, 2, 0, 1, 1],
    [345, 1, 0, 1, 2],
    [365, 0, 0, 1, 1],
    [420, 1, 0, 1, 4],
  ] as const
  return orders.map(([daysAgo, product, yearmonth, quantity, count], index) => {
    const id = 900 - index
    // The remainder keeps the group inside the list, provided there are more people than it takes.
    // With 30 people the last order, four strong, starts at 48 % 26 = 22.
    const first = (index * 4) % (people.length - count)
    const insured = people
      .slice(first, first + count)
      .map((auntie, place) => newInsured(id * 10 + place, auntie))
    // Today's order is dated now, since ten o'clock may still lie ahead; the others are from ten
    // in the morning of their day.
    const policy = newPolicy(
      { id, product: insuranceProducts[product] as Product, yearmonth, quantity, insured },
      daysAgo ? midnight(-daysAgo) + 10 * hour : now(),
    )
    policy.paid = daysAgo !== 0 && daysAgo !== 4
    // Shows a policy in the middle of its term that somebody has left. Changing the entry here
    // also changes the policy, which holds the same objects; its money was worked out before and
    // stays.
    if (daysAgo === 70 && insured[1]) {
      insured[1].leaves = now() - 30 * day
      policy.substitutes = 1
    }
    return policy
  })
})
