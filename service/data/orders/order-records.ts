import { sum } from '../../base/rows'
import { now } from '../../base/time'
import type { User } from '../company/staff'
import type { Customer } from '../customers/customers'
import type { Job } from './jobs'

export const orderStatuses = { unpaid: 0, serving: 5, done: 10, cancelled: 99 }
export const visitStatuses = { unassigned: 0, undone: 5, done: 10, cancelled: 99 }

/** Stands in the place of an account's code when the customer's balance pays. */
export const fromBalance = '0'

/** Where the work is done, and who opens the door. */
export type Place = {
  provinceid: number
  cityid: number
  areaid: number
  address: string
  geolng: string
  geolat: string
  contactname: string
  contactmobile: string
}

/** All money is kept in cents, whatever unit an endpoint speaks. */
export type SaleOrder = {
  orderid: string
  orderno: string
  customer: Customer
  storeid: number
  place: Place
  job: Job
  /** What visits can be booked for: the job itself, or the parts of a package. */
  lines: { job: Job; qty: number; unitprice: number }[]
  orderstatus: number
  ordermoney: number
  /** Each takes a cent off the price. */
  points: number
  /** When the customer wants it done; 0 for no wish. */
  servicetime: number
  accountcode: string
  /** 0 until it is paid. */
  paytime: number
  comment: string
  commentpay: string
  commentservice: string
  commentaftersale: string
  /** Whom the sale is credited to. */
  seller?: User
  ordercommissionmoney?: number
  sourcecode: string
  channelno: string
  createtime: number
  visits: WorkOrder[]
  rules: Rule[]
}

export type CrewMember = { user: User; leader: number; commission: number }

/** Received, begun and ended, by their numbers; a point is "longitude,latitude". */
type Steps = Partial<Record<number, { time: number; point?: string }>>

/** One visit under a sale order. */
export type WorkOrder = {
  serviceno: string
  order: SaleOrder
  job: Job
  worktimes: number
  place: Place
  servicetime: number
  serviceorderstatus: number
  commentservice: string
  workers: (CrewMember & { steps: Steps })[]
  /** Paths of photos. */
  imgs: string[]
  /** 0 until the customer has rated it. */
  commenttime: number
  rating?: { stars: number; content: string }
  createtime: number
}

/** Says when an order's visits come round. */
export type Rule = {
  cycleid: number
  /** 1 days, 2 weeks, 3 months. */
  cycletype: number
  cycleinterval: number
  cycleday: string
  cycletime: string
  starttime: number
  notifyday: number
  weekendpostponed: number
  job: Job
  employnum: number
  status: number
  workers: CrewMember[]
}

type Purchase = Pick<SaleOrder, 'customer' | 'storeid' | 'place' | 'job' | 'lines' | 'ordermoney'>

export const newSaleOrder = (
  number: number,
  purchase: Purchase,
  createtime = now(),
): SaleOrder => ({
  ...purchase,
  orderid: `D${number}`,
  orderno: `${80_000 + number}`,
  orderstatus: orderStatuses.unpaid,
  points: 0,
  servicetime: 0,
  accountcode: '',
  paytime: 0,
  comment: '',
  commentpay: '',
  commentservice: '',
  commentaftersale: '',
  sourcecode: '',
  channelno: '',
  createtime,
  visits: [],
  rules: [],
})

type Booking = Pick<WorkOrder, 'job' | 'worktimes' | 'servicetime'> & Partial<WorkOrder>

/** Adds a visit that nobody has been sent to yet. */
export function bookVisit(order: SaleOrder, booking: Booking) {
  const visit: WorkOrder = {
    serviceno: `F${order.orderno}${String(order.visits.length + 1).padStart(3, '0')}`,
    order,
    place: order.place,
    serviceorderstatus: visitStatuses.unassigned,
    commentservice: order.commentservice,
    workers: [],
    imgs: [],
    commenttime: 0,
    createtime: now(),
    ...booking,
  }
  order.visits.push(visit)
  return visit
}

/** Replaces the workers of a visit; those who stay keep the steps that they have taken. */
export function sendCrew(visit: WorkOrder, crew: CrewMember[]) {
  visit.workers = crew.map(member => ({
    ...member,
    steps: visit.workers.find(({ user }) => user === member.user)?.steps ?? {},
  }))
  if (visit.serviceorderstatus <= visitStatuses.undone) {
    visit.serviceorderstatus = crew.length ? visitStatuses.undone : visitStatuses.unassigned
  }
}

export const isStanding = (visit: WorkOrder) => visit.serviceorderstatus !== visitStatuses.cancelled

/** Before anything is taken off. */
export const priceOf = (lines: SaleOrder['lines']) => sum(lines, line => line.qty * line.unitprice)

export const boughtQuantity = (order: SaleOrder) => sum(order.lines, line => line.qty)

/** What visits have been booked for, of one job or of all. */
export const usedQuantity = (order: SaleOrder, job?: Job) =>
  sum(
    order.visits.filter(visit => isStanding(visit) && (!job || visit.job === job)),
    visit => visit.worktimes,
  )

export const minutesOf = ({ job, worktimes }: Pick<WorkOrder, 'job' | 'worktimes'>) =>
  Math.round(job.usemin * worktimes)

/** An order is done once it is paid and all that it bought has been served. */
export function finishIfServed(order: SaleOrder) {
  const isServed =
    usedQuantity(order) >= boughtQuantity(order) &&
    order.visits.every(visit => visit.serviceorderstatus >= visitStatuses.done)
  if (isServed && order.orderstatus === orderStatuses.serving)
    order.orderstatus = orderStatuses.done
}
