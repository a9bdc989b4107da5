import { collection, companyCollection, isDemonstration, type Owner } from '../../base/memory'
import { random } from '../../base/random'
import { day, hour, midnight, now } from '../../base/time'
import type { User } from '../company/staff'
import { type Customer, customers } from '../customers/customers'
import { basics } from '../reference/basics'
import { query } from '../register'
import { type Auntie, auntieStatuses, aunties } from './aunties'

export type Interview = {
  interviewid: number
  customer: Customer
  auntie: Auntie
  type: number
  interviewstatus: number
  comment?: string
  /** Why the status was last changed. */
  remark?: string
  creator: User
  interviewtime: number
  createtime: number
}

/** Cancelled, failed or passed. */
export const hasEnded = ({ interviewstatus }: Interview) => interviewstatus >= 9

/** Those at the top of the list, whom everybody opens first. */
const busyCustomers = (owner: Owner) =>
  query(customers(owner), {}, {})
    .filter(({ unicode }) => isDemonstration(unicode))
    .slice(0, 24)

const waitingAunties = (owner: Owner) =>
  aunties(owner).filter(auntie => auntie.auntiestatus === auntieStatuses.waiting)

const comments = ['带上健康证和体检报告', '', '客户想看看做菜的手艺', '到小区门口先打电话', '']

/** Two a day, from five weeks ago to twelve days ahead. */
export const interviews = companyCollection<Interview[]>(owner => {
  const { arrayElement } = random(27).helpers
  const [asking, waiting] = [busyCustomers(owner), waitingAunties(owner)]
  return Array.from({ length: 96 }).flatMap((_, index) => {
    const customer = asking[index % asking.length]
    if (!customer || !waiting.length) return []
    const days = Math.floor(index / 2) - 35
    const interviewtime = midnight(days) + (index % 2 ? 15 : 10.5) * hour
    return {
      interviewid: 1 + index,
      customer,
      auntie: arrayElement(waiting),
      type: arrayElement(basics.interviewtype).code,
      interviewstatus: arrayElement(
        days < -3 ? [6, 9, 99, 100, 100] : days < 0 ? [6] : [0, 0, 0, 0, 3],
      ),
      comment: arrayElement(comments),
      creator: customer.admin,
      interviewtime,
      createtime: Math.min(interviewtime, now()) - 2 * day,
    }
  })
})

/** One opening of a video room. */
export type Meeting = {
  roomid: number
  listid: number
  /** Who held it. */
  nickname: string
  unicode?: string
  auntiename?: string
  customerid?: string
  customername?: string
  createtime: number
  /** Who joined; `avatar` is a path. */
  users: { nickname: string; avatar: string }[]
}

export const roomOf = (user: User) => Number(user.unicode.slice(1)) + 80_000

/** Who comes into a room, in this order. */
export const guests = (host: User) => [
  { nickname: host.nickname, avatar: host.avatar },
  { nickname: '平安是福', avatar: 'logos/lotus.png' },
  { nickname: '豆豆妈', avatar: 'logos/baby.png' },
  { nickname: '老张', avatar: 'logos/snow-capped-mountain.png' },
]

/** Those that have ended, the newest first. The first customer has more than a page of them. */
export const meetings = companyCollection<Meeting[]>(owner => {
  const waiting = waitingAunties(owner)
  return busyCustomers(owner).flatMap((customer, index) =>
    Array.from({ length: index ? index % 3 : 12 }, (_, nth) => {
      const auntie = nth % 3 === 1 ? undefined : waiting[index + nth]
      return {
        roomid: roomOf(customer.admin),
        listid: 100 * (index + 1) - nth,
        nickname: customer.admin.truename,
        unicode: auntie?.unicode,
        auntiename: auntie?.username,
        customerid: customer.unicode,
        customername: customer.username,
        createtime: midnight(-1 - index - 2 * nth) + (10 + (nth % 8)) * hour,
        users: guests(customer.admin).slice(0, 3 + (nth % 2)),
      }
    }),
  )
})

export const openRooms = collection(() => new Map<User, Meeting>())
