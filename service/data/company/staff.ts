import { createHash } from 'node:crypto'
import { collection, type Owner } from '../../base/memory'
import { mobile } from '../../base/mobile'
import { random, surname } from '../../base/random'
import { find } from '../../base/rows'
import { day, now, officeTimeAgo } from '../../base/time'
import { companies } from './companies'
import { stores } from './stores'

export const roles = { manager: 1, staff: 0, administrator: 9, worker: 20 }

export const staffStatuses = { locked: 0, enabled: 1, left: 2 }

export type User = ReturnType<typeof newUser>

type Essentials = {
  companycode: string
  storeid: number
  mobile: string
  truename: string
  masterstatus: number
}

/** Enough for a stand-in: no record that is logged or passed on holds a password. */
export const digest = (password = '') => createHash('sha256').update(password).digest('hex')

export function newUser(unicode: string, essentials: Essentials) {
  return {
    ...essentials,
    unicode,
    passwordDigest: digest('123456'),
    nickname: essentials.truename,
    /** What customers are given in place of the number that the user signs in with. */
    outwardmobile: '',
    cardid: '',
    remarks: '',
    /** Paths of the portrait and of the personal code. */
    avatar: '',
    qrcode: `codes/${unicode}.svg`,
    status: staffStatuses.enabled,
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
const { locked, enabled, left } = staffStatuses

const demonstrationAccounts = [
  { storeid: 101, masterstatus: administrator, truename: '周雅琴', sex: 'female' },
  { storeid: 102, masterstatus: manager, truename: '陈志远', sex: 'male' },
  { storeid: 102, masterstatus: staff, truename: '林晓燕', sex: 'female' },
  { storeid: 201, masterstatus: administrator, truename: '沈国强', sex: 'male' },
]

/** Who works in each store besides them. */
const team = [manager, staff, staff, staff, staff, staff, worker, worker, worker, worker]

/** A cleaning company sends out more people than that. */
const cleaners = '刘桂芳 张秀英 王春梅 赵玉兰 孙丽娟 黄金凤 吴小红 郑月华'
  .split(' ')
  .map(truename => ({ storeid: 201, masterstatus: worker, truename, sex: 'female' }))

export const users = collection<User[]>(() => {
  const faker = random(1)
  const companyByStore = new Map(
    companies().flatMap(company =>
      stores({ company }).map(store => [store.id, company.companycode] as const),
    ),
  )
  const colleagues = [...companyByStore.keys()].flatMap(storeid =>
    team.map(masterstatus => {
      const sex = faker.person.sexType()
      const truename = surname(faker) + faker.person.firstName(sex)
      return { storeid, masterstatus, truename, sex }
    }),
  )
  return [...demonstrationAccounts, ...colleagues, ...cleaners].map(({ sex, ...person }, index) => {
    const unicode = `U${1001 + index}`
    const isDemonstration = index < demonstrationAccounts.length
    return {
      ...newUser(unicode, {
        ...person,
        companycode: companyByStore.get(person.storeid) ?? '',
        mobile: isDemonstration ? String(13800000001 + index) : mobile(faker),
      }),
      ...(person.truename === '陈志远' && { storelist: [102, 103] }),
      avatar: `${sex}/${unicode}.png`,
      status: isDemonstration || index % 7 ? enabled : index % 2 ? locked : left,
      createtime: now() - faker.number.int({ min: 90, max: 900 }) * day,
      logintime: officeTimeAgo(faker.number.int({ min: 0, max: 20 * day })),
      bindweixin: faker.number.int(1),
    }
  })
})

export const staffOf = ({ company }: Owner) =>
  users().filter(user => user.companycode === company.companycode)

/** Who enters aunties and customers: everybody but the service workers and those who have left. */
export const officeStaff = (owner: Owner) =>
  staffOf(owner).filter(user => user.masterstatus !== worker && user.status !== staffStatuses.left)

export const companyOf = (user: User) =>
  companies().find(company => company.companycode === user.companycode)

export const memberOf = (owner: Owner, unicode: string) =>
  find(staffOf(owner), user => user.unicode === unicode, '员工不存在')

/** The same after a restart of the server, so that nobody has to sign in again. */
export const tokenOf = (user: User) => `token-${user.unicode}`

/** The number that customers are given. */
export const outwardMobile = (user: User) => user.outwardmobile || user.mobile
