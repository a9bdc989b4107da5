/*
 * Defines contracts between customers and aunties and builds the demonstration's set from the
 * register. Each contract refers to the live customer and auntie records but copies the customer's
 * name and mobile. Its engagements carry the time and pay of each auntie who served, the current
 * one first. The generated list starts from the aunties: those at work get running or paused
 * contracts, and up to twelve who are waiting get ended ones. Complaints, revisits and electronic
 * contracts are derived from these records.
 */
import { companyCollection, type Owner } from '../../base/memory'
import { random } from '../../base/random'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { day, dayText, hour, midnight, startOf } from '../../base/time'
import { type Auntie, auntieStatuses, aunties } from '../aunties/aunties'
import { type Customer, customers } from '../customers/customers'
import { jobOf } from '../orders/jobs'

export const contractStatuses = { cancelled: 0, inService: 1, paused: 2, finished: 3 }

/** An auntie's time on a contract. Amounts are whole yuan. */
export type Engagement = {
  /**
   * Unique within the list as long as it stays below 5000 contracts: first engagements count from
   * 1, predecessors from 5001.
   */
  contractauntieid: number
  auntie: Auntie
  /**
   * May be later than the `stime` of the contract, when this auntie replaced another.
   */
  stime: number
  etime: number
  wages: number
  workdays: number
  auntieagencyfee?: number
  payable?: number
  payment?: number
}

/** What may be agreed on, and taken out again. */
export type Terms = {
  agencyfee?: number
  wagespaytime?: number
  prechildbirth?: string
  deposit?: number
  remain?: number
  livetype?: number
  supplementary?: string
  remark?: string
}

export type Contract = {
  unicode: string
  contractcode: string
  customer: Customer
  /** As the contract has them, which need not be as in the register. */
  customername: string
  customermobile: string
  employ: string
  employname: string
  stime: number
  etime: number
  terms: Terms
  status: number
  /** 0 as long as the service has never been started. */
  starttime: number
  pausetime?: number
  canceltime?: number
  /** Who serves now, or served last, comes first. */
  engagements: [Engagement, ...Engagement[]]
  /** The member of staff who handled it. */
  truename: string
  /**
   * In the demonstration this falls between 9 and 17 o'clock on the day before `stime`.
   */
  createtime: number
}

export const contractOf = (owner: Owner, unicode: string) =>
  find(contracts(owner), contract => contract.unicode === unicode, '合同不存在或已被删除')

/**
 * A paused contract still counts as running, so it stays among those for which revisits fall due.
 */
export const isRunning = ({ status }: Contract) =>
  status === contractStatuses.inService || status === contractStatuses.paused

export const runningContracts = (owner: Owner) => contracts(owner).filter(isRunning)

/**
 * Pads to six digits: 27 becomes HT000027. A longer number is not cut.
 */
export const contractCode = (number: number) => `HT${String(number).padStart(6, '0')}`

const supplements = [
  '',
  '法定节假日上班按双倍工资计算。',
  '',
  '试用期七天，期间可免费更换一次阿姨。',
]
const remarks = ['', '老客户介绍，服务费已优惠。', '客户希望每月回访一次。']

/** One for each auntie at work, of whom every fifteenth starts today; then some that have ended. */
export const contracts = companyCollection<Contract[]>(owner => {
  const faker = random(4)
  // Wages and times of day come from this second generator, so they do not disturb the choice of
  // customers and days.
  const details = random(41)
  const atWork = aunties(owner).filter(auntie => auntie.auntiestatus === auntieStatuses.working)
  const waiting = aunties(owner).filter(auntie => auntie.auntiestatus === auntieStatuses.waiting)

  // Those at work must come first, because the index alone tells below whether a contract has
  // ended.
  return [...atWork, ...waiting.slice(0, 12)].map((auntie, index) => {
    // Drawn anew for each contract, so one customer may have several.
    const customer = faker.helpers.arrayElement(customers(owner))
    const hasEnded = index >= atWork.length
    const daysAgo = index % 15 ? faker.number.int({ min: 1, max: 300 }) : 0
    // An ended contract is moved back another 100 days. With its length of 90 it is over by at
    // least 10 days, whereas a running one, at most 300 days old and 320 long, has at least 20
    // left.
    const start = -daysAgo - (hasEnded ? 100 : 0)
    const [stime, etime] = [midnight(start), midnight(start + (hasEnded ? 90 : 320))]
    const job = jobOf(owner, auntie.employ[0] ?? 'E1004')
    const wages = details.number.int({ min: 45, max: 120 }) * 100
    const engagement = { stime, etime, wages, workdays: 26, auntieagencyfee: 300 }
    // `payment` stays 0 until the start lies more than 31 days back.
    const earned = { payable: wages, payment: start < -31 ? wages : 0 }
    const engagements: Contract['engagements'] = [
      { ...engagement, ...earned, contractauntieid: 1 + index, auntie },
    ]

    // Some older running contracts get an earlier auntie, taken from the end of the waiting list:
    // index 5 takes the fifth from last. If the list is shorter than that, `at` gives `undefined`
    // and there is no change.
    const predecessor = !hasEnded && daysAgo > 60 && index % 4 === 1 && waiting.at(-index)
    if (predecessor) {
      // With a start more than 60 days back, a change 35 days later is already past: a start 100
      // days ago puts it 65 days ago.
      const change = midnight(start + 35)
      // Changes the spread copy alone; `engagement` keeps the original start, which the
      // predecessor then receives. She is pushed behind, so the current auntie stays first.
      engagements[0].stime = change
      const contractauntieid = 5001 + index
      engagements.push({
        ...engagement,
        ...earned,
        contractauntieid,
        auntie: predecessor,
        etime: change,
      })
    }

    const { cancelled, inService, paused, finished } = contractStatuses
    // One that starts today is not paused, whatever its index. For ended contracts this value is
    // not used: they are cancelled where the index divides by three, otherwise finished.
    const running = daysAgo && index % 9 === 4 ? paused : inService
    return {
      unicode: `H${10001 + index}`,
      contractcode: contractCode(1 + index),
      customer,
      customername: customer.username,
      customermobile: customer.mobile,
      employ: job.employcode,
      employname: job.employname,
      stime,
      etime,
      terms: {
        agencyfee: wages / 5,
        ...(index % 2 ? { deposit: 1000, remain: wages - 1000, wagespaytime: 10 } : {}),
        prechildbirth: job.employname === '月嫂' ? dayText(stime) : undefined,
        livetype: index % 3,
        supplementary: supplements[index % supplements.length],
        remark: remarks[index % remarks.length],
      },
      status: hasEnded ? (index % 3 ? finished : cancelled) : running,
      starttime: start ? stime + 9 * hour : 0,
      engagements,
      truename: customer.creator.truename,
      createtime: stime - day + 9 * hour + details.number.int(8 * hour),
    }
  })
})

export type Period = { stime: string; etime: string }

export function periodOf({ stime, etime }: Period) {
  // Compares the texts, which matches the order in time if dates are written year first with
  // padded digits. The same day for both is allowed, and the negated form also refuses a missing
  // value.
  if (!(stime <= etime)) throw new Refusal('结束日期不能早于开始日期')
  return { stime: startOf(stime), etime: startOf(etime) }
}
