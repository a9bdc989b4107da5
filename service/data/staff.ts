import { collection } from '../memory'
import { companies } from './companies'

export const roles = { manager: 1, staff: 0, administrator: 9, worker: 20 }

export type User = ReturnType<typeof newUser>

type Essentials = {
  companycode: string
  storeid: number
  mobile: string
  password: string
  truename: string
  masterstatus: number
}

export function newUser(unicode: string, essentials: Essentials) {
  return {
    ...essentials,
    unicode,
    nickname: essentials.truename,
    avatar: `faces/${unicode}.svg`,
    qrcode: `codes/${unicode}.svg`,
    /** 1 works here, 0 may not sign in, 2 has left. */
    status: 1,
    /** Stores that the user may enter; 0 alone stands for all. */
    storelist: essentials.masterstatus === roles.administrator ? [0] : [essentials.storeid],
    switchstoreid: essentials.storeid,
  }
}

export const users = collection(() => {
  const { administrator, manager, staff } = roles
  const people = [
    { companycode: 'C1001', storeid: 101, truename: '周雅琴', masterstatus: administrator },
    { companycode: 'C1001', storeid: 102, truename: '陈志远', masterstatus: manager },
    { companycode: 'C1001', storeid: 102, truename: '林晓燕', masterstatus: staff },
    { companycode: 'C1002', storeid: 201, truename: '沈国强', masterstatus: administrator },
  ]
  const accounts = people.map((person, index) =>
    newUser(`U${1001 + index}`, {
      ...person,
      mobile: String(13800000001 + index),
      password: '123456',
    }),
  )
  accounts[1]?.storelist.push(103)
  return accounts
})

export const companyOf = (user: User) =>
  companies().find(company => company.companycode === user.companycode)
