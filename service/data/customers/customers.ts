/*
 * Keeps the customers of each company and the ways to create, find and change one. `newCustomer`
 * gives a complete blank record, and its return type defines `Customer`, so a field added there
 * exists everywhere. The collection fills such records with demonstration data, drawing on the
 * company's staff, long-term jobs, tags and sources. Later changes go through `changeCustomer`,
 * which keeps the time of change and the log in step.
 */
import { companyCollection } from '../../base/memory'
import { mobile } from '../../base/mobile'
import { random, surname } from '../../base/random'
import { find } from '../../base/rows'
import { day, hour, now } from '../../base/time'
import type { Session } from '../../endpoint'
import { sizeOf } from '../company/companies'
import { officeStaff, type User } from '../company/staff'
import { withOneEnteredToday } from '../entered-today'
import { longTermJobs } from '../orders/jobs'
import { blankDetails, demonstrationDetails } from './customer-details'
import { sources, tags } from './customer-marks'

export type Customer = ReturnType<typeof newCustomer>

/**
 * The creator also becomes the first `admin`, and the log opens with the entry of the customer.
 * K10001 gets the `usercode` KH10001.
 */
export function newCustomer(unicode: string, creator: User, createtime = now()) {
  return {
    unicode,
    usercode: unicode.replace('K', 'KH'),
    username: '',
    mobile: '',
    urgentmobile: '',
    /** Codes of the jobs that the customer wants done. */
    employ: [] as string[],
    tagcode: [] as string[],
    sourcecode: '',
    address: '',
    remark: '',
    customerstatus: 0,
    urgentstatus: 0,
    ...blankDetails,
    creator,
    /** Who looks after the customer. */
    admin: creator,
    log: [{ truename: creator.truename, content: '录入客户', createtime }],
    createtime,
    updatetime: createtime,
  }
}

export const customerOf = (session: Session, unicode: string) =>
  find(customers(session), customer => customer.unicode === unicode, '客户不存在或已被删除')

/** Changes a customer, and says so in the log. */
export function changeCustomer(
  customer: Customer,
  changes: Partial<Customer>,
  content: string,
  { user }: Session,
) {
  // The record is changed in place, because contracts and bookings refer to this same object.
  // `updatetime` comes last and so wins over one in `changes`.
  Object.assign(customer, changes, { updatetime: now() })
  // An empty `content` leaves no trace in the log, though `updatetime` has moved all the same.
  if (content) customer.log.unshift({ truename: user.truename, content, createtime: now() })
}

const remarks = [
  '',
  '希望阿姨会做川菜，周末可以休息。',
  '家里有一只猫，介意的阿姨不考虑。',
  '预产期前两周面试，最好有双胞胎经验。',
  '老人行动不便，需要有力气、有耐心的阿姨。',
  '先试工三天，合适再签合同。',
]

const streets = ['建新北路', '民生路', '学田湾正街', '南坪西路', '观音桥步行街', '洪湖东路']

export const customers = companyCollection<Customer[]>(owner => {
  const faker = random(3)
  // Household details draw from a generator of their own, so that another draw in
  // `demonstrationDetails` does not shift the names and numbers drawn from `faker`.
  const households = random(13)
  const creators = officeStaff(owner)
  const longTerm = longTermJobs(owner)
  // The order of the spreads matters: details replace the blanks, and the values after them
  // replace both. The last spread empties `urgentmobile` for indexes 7, 16, 25 and so on;
  // elsewhere it spreads `false`, which adds nothing.
  const people = Array.from({ length: sizeOf(owner.company).customers }, (_, index) => {
    // At least an hour back, and the lower bound for `updatetime`, so that no change precedes the
    // entry.
    const createtime = now() - faker.number.int({ min: hour, max: 400 * day })
    return {
      ...newCustomer(`K${10001 + index}`, faker.helpers.arrayElement(creators), createtime),
      ...demonstrationDetails(households, index),
      username: surname(faker) + faker.helpers.arrayElement(['先生', '女士', '女士']),
      mobile: mobile(faker),
      urgentmobile: mobile(faker),
      employ: faker.helpers.arrayElements(longTerm, { min: 1, max: 2 }).map(job => job.employcode),
      tagcode: faker.helpers.arrayElements(tags(owner), { min: 0, max: 3 }).map(tag => tag.code),
      sourcecode: faker.helpers.arrayElement(sources(owner)).sourcecode,
      address: `${faker.helpers.arrayElement(streets)}${faker.number.int({ min: 1, max: 200 })}号`,
      remark: faker.helpers.arrayElement(remarks),
      customerstatus: faker.helpers.arrayElement([0, 3, 3, 6, 9, 9, 99]),
      urgentstatus: index % 90 === 4 ? 10 : index % 20 === 9 ? 5 : 0,
      updatetime: faker.number.int({ min: createtime, max: now() }),
      ...(index % 9 === 7 && { urgentmobile: '' }),
    }
  })
  // Runs on the finished list, since it compares the `updatetime` of all and then rewrites the
  // times of one customer and its log.
  return withOneEnteredToday(people)
})
