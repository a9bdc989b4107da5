import { companyCollection, nextNumber } from '../../base/memory'
import { random } from '../../base/random'
import { day, hour, midnight, now } from '../../base/time'
import type { Session } from '../../endpoint'
import { aunties } from '../aunties/aunties'
import { customers } from '../customers/customers'
import { type Contract, runningContracts } from '../money/contracts'

const expiryOf = ({ unicode, customername, engagements: [{ auntie }] }: Contract) => ({
  typecode: 2,
  typename: '合同到期',
  relationid: unicode,
  comment: `${customername}与${auntie.username}的合同即将到期，请联系续签`,
})

/** From twenty days ago to forty ahead: a dozen today, well over a hundred in a week. */
export const todos = companyCollection(owner => {
  const faker = random(6)
  const someone = faker.helpers.arrayElement
  // Functions, so that a record is drawn only for the kind picked, and none before the check for
  // customers below.
  const make = [
    () => {
      const { unicode, username } = someone(customers(owner))
      const comment = someone(['了解新的用人需求', '确认面试时间', '回访服务是否满意'])
      return {
        typecode: 1,
        typename: '客户跟进',
        relationid: unicode,
        comment: `${username}：${comment}`,
      }
    },
    () => expiryOf(someone(runningContracts(owner))),
    () => {
      const { unicode, username } = someone(aunties(owner))
      const comment = someone(['更新健康证', '安排岗前培训', '核对上户日期', '发放工资条'])
      return {
        typecode: 3,
        typename: '阿姨事务',
        relationid: unicode,
        comment: `${username}：${comment}`,
      }
    },
  ]
  if (!customers(owner).length) return []
  // Tasks by days from today; the days not named here get 0 to 4.
  const counts = new Map([
    [0, 12],
    [7, 124],
  ])
  // Numbers stay apart by day: day -20 starts at 1000 and today at 21000, which leaves 1000 places
  // for at most 124 tasks.
  return Array.from({ length: 61 }, (_, index) => index - 20).flatMap(days =>
    Array.from({ length: counts.get(days) ?? faker.number.int(4) }, (_, nth) => ({
      id: (days + 21) * 1000 + nth,
      sysdata: nth % 2,
      ...someone(make)(),
      truename: someone(customers(owner)).creator.truename,
      endtime: midnight(days) + faker.number.int({ min: 16, max: 40 }) * (hour / 2),
      createtime: Math.min(now(), midnight(days)) - 26 * hour,
      /** 0 open, 1 done. */
      waitstatus: days < 0 ? 1 : 0,
    })),
  )
})

/** A week before the auntie starts, and before she leaves; today, where that has passed. */
export function remindOfContract(session: Session, contract: Contract) {
  const { customername, engagements, stime, etime, truename, createtime } = contract
  const expiry = expiryOf(contract)
  const comment = `${engagements[0].auntie.username}即将到${customername}家上户，请提前确认`
  // Both reminders carry the contract's code and `typecode` 2; the first replaces only the name
  // and the text.
  for (const [todo, time] of [
    [{ ...expiry, typename: '上户提醒', comment }, stime],
    [expiry, etime],
  ] as const) {
    // A start at midnight ten days ahead gives nine o'clock in three days; one three days ahead
    // gives nine o'clock today.
    const endtime = Math.max(time - 7 * day, midnight()) + 9 * hour
    const entered = { id: nextNumber(), sysdata: 1, truename, createtime, waitstatus: 0 }
    todos(session).push({ ...todo, ...entered, endtime })
  }
}

/** Who has seen to a record has done what was due for it today. */
export function finishTodos(session: Session, relationid: string) {
  // midnight(1) is the end of today, so overdue tasks close too, while a contract's later reminder
  // stays open.
  for (const todo of todos(session)) {
    if (todo.relationid === relationid && todo.endtime < midnight(1)) todo.waitstatus = 1
  }
}
