/*
 * Works out which follow-up calls are due on running contracts and makes up those already done. A
 * `Service` pairs a contract with its current engagement and says which side is asked; `termOf`
 * picks the period that counts, and `dueTime` adds the days. `revisits` combines every service
 * with every day type and keeps what fell due long enough ago.
 */
import { companyCollection, isDemonstration, type Owner } from '../../base/memory'
import { day, hour, midnight } from '../../base/time'
import { type Contract, type Engagement, runningContracts } from '../money/contracts'

export const revisitTypes = { customer: 0, auntie: 1 }

export const dayTypes = new Map([
  [1, '上岗当天'],
  [3, '上岗三天'],
  [7, '上岗一周'],
  [30, '上岗一月'],
])

/** What is asked about: an auntie's time on a contract, or for a customer all of it. */
export type Service = { type: number; contract: Contract; engagement: Engagement }

export type Revisit = Service & {
  daytype: number
  comment: string
  truename: string
  createtime: number
}

export const runningServices = (owner: Owner, type: number): Service[] =>
  runningContracts(owner).map(contract => ({ type, contract, engagement: contract.engagements[0] }))

/**
 * An auntie who took over later is counted from her own start, while the customer is counted from
 * the start of the contract.
 */
export const termOf = ({ type, contract, engagement }: Service) =>
  type === revisitTypes.auntie ? engagement : contract

/**
 * Day type 1 is the first day itself and adds nothing; 3 falls three whole days after the start.
 */
export const dueTime = (service: Service, daytype: number) =>
  termOf(service).stime + (daytype === 1 ? 0 : daytype * day)

/**
 * Indexed by the values of `revisitTypes`, so the customers' answers must stay first.
 */
const heard = [
  ['客户很满意，说阿姨上手快。', '饭菜口味还在磨合，已转告阿姨。', '一切正常，客户有意续签。'],
  [
    '和雇主相处融洽，住得习惯。',
    '夜里起得多，有点累，已与客户沟通。',
    '工作顺利，工资已按时收到。',
  ],
]

/** Newest first. What fell due in the last two weeks is still to be done. */
export const revisits = companyCollection<Revisit[]>(owner =>
  Object.values(revisitTypes)
    .flatMap(type => runningServices(owner, type))
    .filter(({ contract }) => isDemonstration(contract.unicode))
    .flatMap((service, index) =>
      [...dayTypes.keys()].map(daytype => ({
        ...service,
        daytype,
        comment: heard[service.type]?.[(index + daytype) % 3] ?? '',
        truename: service.contract.truename,
        createtime: dueTime(service, daytype) + 14 * hour + index * 37,
      })),
    )
    .filter(({ createtime }) => createtime < midnight(-14))
    .sort((a, b) => b.createtime - a.createtime),
)
