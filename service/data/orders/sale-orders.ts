/*
 * Generates the sale orders of the demonstration. Each is drawn from the company's customers, jobs
 * and accounts, and paid ones get visits at once. When all exist, clashing visits are spread among
 * the workers and the unpaid orders are varied. One random generator serves the whole run, so the
 * order of the draws is part of the result. The visits live inside their orders, and `workOrders`
 * only collects them.
 */
import type { Faker } from '@faker-js/faker'
import { companyCollection, type Owner } from '../../base/memory'
import { random } from '../../base/random'
import { hour, midnight, now } from '../../base/time'
import { roles, staffOf } from '../company/staff'
import { stores } from '../company/stores'
import { type Customer, customers } from '../customers/customers'
import { accountsOfStore } from '../money/accounts'
import { type Job, jobs, jobTypes } from './jobs'
import {
  finishIfServed,
  fromBalance,
  newSaleOrder,
  orderStatuses,
  type Place,
  priceOf,
  type SaleOrder,
} from './order-records'
import { planVisits, spreadVisits } from './planned-visits'

/**
 * The pattern below has 13 entries, one fewer than a day has orders, so each day starts one entry
 * further on.
 */
const ordersPerDay = 14

/** The type of job and the state that an order starts in. */
type Start = [type: number, status: keyof typeof orderStatuses]

const { longTerm, oneOff } = jobTypes
const usual: Start = [oneOff, 'serving']

/** Newest first, and over again. */
const pattern: Start[] = [
  [oneOff, 'unpaid'],
  [jobTypes.package, 'serving'],
  usual,
  usual,
  [longTerm, 'serving'],
  [oneOff, 'cancelled'],
  ...Array.from({ length: 7 }, () => usual),
]

/**
 * Repeated blanks are weights: two of five orders carry no reminder.
 */
const reminders = ['', '', '家里有猫，进门请随手关门', '请提前半小时和客户联系', '自带鞋套和工具']
const wishes = ['', '', '', '厨房油污比较重', '希望安排上次来的阿姨']

/** The orders of the last ninety days, today's included; newest first. */
export const saleOrders = companyCollection<SaleOrder[]>(owner => {
  // Without customers there is nobody to draw for an order.
  if (!customers(owner).length) return []
  const faker = random(5)
  const workers = staffOf(owner).filter(user => user.masterstatus === roles.worker)
  const orders = Array.from({ length: 90 * ordersPerDay }, (_, index) => {
    const order = demonstrationOrder(owner, faker, index)
    const ofStore = workers.filter(user => user.storeid === order.storeid)
    if (order.paytime) planVisits(order, ofStore, faker)
    // Changes only paid orders whose visits are all over and use up the quantity bought.
    finishIfServed(order)
    return order
  })
  // Must wait for all orders, because a worker's visits clash across them.
  spreadVisits(
    orders.flatMap(order => order.visits),
    workers,
  )
  // Comes last and draws nothing at random. It touches only unpaid orders, which have no visits
  // that could disagree with a new job.
  varyUnpaid(orders)
  return orders
})

/** Packages and long-term orders stay unpaid or get cancelled too: some buy what a neighbour did. */
function varyUnpaid(orders: SaleOrder[]) {
  // Each type stands twice because unpaid and cancelled orders alternate, so both kinds get it.
  const types = [oneOff, jobTypes.package, oneOff, longTerm].flatMap(type => [type, type])
  for (const [place, order] of orders.filter(({ paytime }) => !paytime).entries()) {
    const type = types[place % types.length]
    // Searches from the order itself towards older ones.
    const like = orders.slice(orders.indexOf(order)).find(({ job }) => job.type === type)
    const { job, lines, ordermoney, points } = like ?? order
    // Job, lines, money and points move together so that the price still fits. The `lines` array
    // is then shared with the other order.
    Object.assign(order, { job, lines, ordermoney, points })
  }
}

export const workOrders = (owner: Owner) => saleOrders(owner).flatMap(order => order.visits)

function demonstrationOrder(owner: Owner, faker: Faker, index: number): SaleOrder {
  const pick = faker.helpers.arrayElement.bind(faker.helpers)
  const [type, status] = pattern[index % pattern.length] ?? usual
  const customer = pick(customers(owner))
  const { creator } = customer
  const job = pick(jobs(owner).filter(job => job.type === type && isOrdered(job, owner)))
  const lines = linesOf(job, jobs(owner), faker)
  const price = priceOf(lines)
  const points = index % 8 === 2 ? 499 : 0
  // A package costs its own price, not the sum of its parts: 保洁月卡 is 68,000 cents, though 16 units
  // at 45 yuan make 72,000.
  const ordermoney = (job.type === jobTypes.package ? job.unitprice * 100 : price) - points
  const place = placeOf(owner, customer, faker)
  const purchase = { customer, storeid: creator.storeid, place, job, lines, ordermoney }
  const order = newSaleOrder(10_000 + index, purchase, boughtAt(index))
  const usable = accountsOfStore(owner, order.storeid)
  // Replaces the blank defaults of a new order. The seller's commission is 5% of the price in
  // whole yuan: 13,500 cents give 6.75, so 700 cents.
  return {
    ...order,
    points,
    orderstatus: orderStatuses[status],
    accountcode: index % 5 === 1 && status === 'serving' ? fromBalance : pick(usable).accountcode,
    paytime: status === 'serving' ? order.createtime : 0,
    comment: pick(wishes),
    commentservice: pick(reminders),
    sourcecode: customer.sourcecode,
    ...(index % 3 === 1 && {
      seller: creator,
      ordercommissionmoney: Math.round(price / 2000) * 100,
    }),
  }
}

/** Jobs that are paid by the month or day have no visits to book; a cleaning company nurses nobody. */
function isOrdered(job: Job, { company }: Owner) {
  // Goes by the name, so a new care job is recognised only if it contains one of these words.
  const isCare = /催乳|推拿|发汗|产后|教师|照看/.test(job.employname)
  return (
    job.status &&
    (job.type === jobTypes.package || job.usemin > 0) &&
    !(isCare && company.apptpl === 1)
  )
}

function linesOf(job: Job, catalogue: Job[], faker: Faker): SaleOrder['lines'] {
  const line = (job: Job, qty: number) => ({ job, qty, unitprice: job.unitprice * 100 })
  if (job.type === jobTypes.longTerm) return [line(job, 12)]
  if (job.type === jobTypes.oneOff) {
    // As many units as fit the drawn time: 120 minutes at 45 each give 2. A job of 150 minutes
    // gives 0 there, which the minimum raises.
    const units = Math.floor(faker.helpers.arrayElement([120, 180, 240]) / job.usemin)
    return [line(job, Math.max(job.minnum, units))]
  }
  // A part whose code is not in the catalogue adds no line.
  return job.servicelist.flatMap(({ employcode, employnum }) =>
    catalogue.filter(part => part.employcode === employcode).map(part => line(part, employnum)),
  )
}

/** Spread over the office hours; today's over those that have passed. */
function boughtAt(index: number) {
  // Indexes 0 to 13 fall on today, 14 to 27 on yesterday.
  const start = midnight(-Math.floor(index / ordersPerDay))
  const end = Math.min(start + 20 * hour, now())
  const span = Math.min(12 * hour, end - start)
  // Counts back from the end, so a higher index is older. On a past day the first order comes
  // about 19 minutes before 20:00 and the last soon after 08:30.
  return Math.floor(end - (span * ((index % ordersPerDay) + 0.37)) / ordersPerDay)
}

function placeOf(owner: Owner, customer: Customer, faker: Faker): Place {
  // If the store is not found, the area ids become 0 and the coordinates lie around 0.
  const store = stores(owner).find(store => store.id === customer.creator.storeid)
  const near = (degrees = '') =>
    (Number(degrees) + faker.number.float({ min: -0.02, max: 0.02 })).toFixed(6)
  const flat = `${faker.number.int({ min: 1, max: 12 })}栋${faker.number.int({ min: 2, max: 28 })}02`
  return {
    provinceid: store?.provinceid ?? 0,
    cityid: store?.cityid ?? 0,
    areaid: store?.areaid ?? 0,
    address: customer.address + flat,
    geolng: near(store?.geolng),
    geolat: near(store?.geolat),
    contactname: customer.username,
    contactmobile: customer.mobile,
  }
}
