/*
 * Builds the user list the service starts with: the demonstration accounts first, then ten
 * generated people for every store of every company. Both kinds go through newUser for their
 * defaults, after which status and times are overwritten. The lookups at the end filter that list
 * by company code and hand out the user objects in it, not copies.
 */
import { collection, type Owner } from '../memory'
import { mobile, random, surname } from '../random'
import { day, now } from '../time'
import { companies } from './companies'
import { stores } from './stores'

/**
 * The numbers identify roles and do not rank them: worker is 20, above administrator with 9, yet
 * officeStaff leaves workers out. Compare them for equality, not by size.
 */
export const roles = { manager: 1, staff: 0, administrator: 9, worker: 20 }

export type User = ReturnType<typeof newUser>

type Essentials = {
  companycode: string
  storeid: number
  mobile: string
  truename: string
  masterstatus: number
}

/**
 * The storelist is a new array for each user, so a store can be added to one user without touching
 * another.
 */
export function newUser(unicode: string, essentials: Essentials) {
  return {
    ...essentials,
    unicode,
    password: '123456',
    nickname: essentials.truename,
    avatar: `faces/${unicode}.svg`,
    qrcode: `codes/${unicode}.svg`,
    /** 1 works here, 0 may not sign in, 2 has left. */
    status: 1,
    /** Stores that the user may enter; 0 alone stands for all. */
    storelist: essentials.masterstatus === roles.administrator ? [0] : [essentials.storeid],
    switchstoreid: essentials.storeid,
    createtime: now(),
    /** 0 for never. */
    logintime: 0,
    bindweixin: 0,
    /** How many phone numbers of aunties and customers the user may look at in a day. */
    ayinum: 50,
    customernum: 50,
  }
}

const { administrator, manager, staff, worker } = roles

const demonstrationAccounts = [
  { companycode: 'C1001', storeid: 101, truename: '周雅琴', masterstatus: administrator },
  { companycode: 'C1001', storeid: 102, truename: '陈志远', masterstatus: manager },
  { companycode: 'C1001', storeid: 102, truename: '林晓燕', masterstatus: staff },
  { companycode: 'C1002', storeid: 201, truename: '沈国强', masterstatus: administrator },
]

export const users = collection<User[]>(() => {
  const faker = random(1)
  const colleagues = companies().flatMap(company =>
    stores({ company }).flatMap(({ id }) =>
      [manager, staff, staff, staff, staff, staff, worker, worker, worker, worker].map(
        masterstatus => ({
          companycode: company.companycode,
          storeid: id,
          truename: surname(faker) + faker.person.firstName(),
          masterstatus,
        }),
      ),
    ),
  )
  // Codes follow the position in the joined list: index 0 gives U1001 and the first generated
  // colleague, at index 4, gives U1005. A demonstration account added or removed therefore shifts
  // the codes of all colleagues.
  return [...demonstrationAccounts, ...colleagues].map((person, index) => {
    const isDemonstration = index < demonstrationAccounts.length
    const user = newUser(`U${1001 + index}`, {
      ...person,
      mobile: isDemonstration ? String(13800000001 + index) : mobile(faker),
    })
    if (person.truename === '陈志远') user.storelist.push(103)
    // These values replace newUser's defaults. Demonstration accounts keep status 1 so that they
    // can sign in; the others get 1, 0 or 2 with weights 8:1:1. An account is at least 90 days old
    // and its last sign-in at most 20 days back, so no sign-in comes before the account.
    return {
      ...user,
      status: isDemonstration
        ? 1
        : faker.helpers.weightedArrayElement([
            { value: 1, weight: 8 },
            { value: 0, weight: 1 },
            { value: 2, weight: 1 },
          ]),
      createtime: now() - faker.number.int({ min: 90, max: 900 }) * day,
      logintime: now() - faker.number.int({ min: 0, max: 20 * day }),
      bindweixin: faker.number.int(1),
    }
  })
})

export const staffOf = ({ company }: Owner) =>
  users().filter(user => user.companycode === company.companycode)

/** Who enters aunties and customers: everybody but the service workers and those who have left. */
export const officeStaff = (owner: Owner) =>
  staffOf(owner).filter(user => user.masterstatus !== worker && user.status !== 2)

/**
 * Gives undefined when no company has the user's code.
 */
export const companyOf = (user: User) =>
  companies().find(company => company.companycode === user.companycode)
