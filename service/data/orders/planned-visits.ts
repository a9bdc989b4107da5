/*
 * Fills paid demonstration orders with visits, crews and progress. `planVisits` books weekly
 * visits for each order line, adds a rule where they recur, and lets `advance` set each visit's
 * state by the clock and one random draw. `spreadVisits` runs later over the visits of all orders,
 * since clashes arise between orders. The random generator is shared, so adding or moving a draw
 * changes all data that follows.
 */
import type { Faker } from '@faker-js/faker'
import { day, hour, midnight, now } from '../../base/time'
import type { User } from '../company/staff'
import { staffStatuses } from '../company/staff'
import type { Job } from './jobs'
import { jobTypes } from './jobs'
import {
  bookVisit,
  type CrewMember,
  minutesOf,
  type SaleOrder,
  sendCrew,
  visitStatuses,
  type WorkOrder,
} from './order-records'

const week = 7 * day

/** Gives an order of the demonstration its visits up to a week from now, and a rule if they recur. */
export function planVisits(order: SaleOrder, workers: User[], faker: Faker) {
  // 0 for an order of today and 1 for yesterday's, so the first visit falls one to three days
  // after the purchase.
  const daysAgo = Math.ceil((midnight() - order.createtime) / day)
  const first =
    midnight(faker.number.int({ min: 1, max: 3 }) - daysAgo) +
    faker.helpers.arrayElement([8, 8.5, 9, 10, 13, 14, 14.5, 16, 18]) * hour
  // Those who have left are still sent by orders that are some days old.
  const users = faker.helpers.arrayElements(
    workers.filter(user => user.status === staffStatuses.enabled || daysAgo > 2),
    faker.datatype.boolean(0.25) ? 2 : 1,
  )
  // Workers share 60% of the price, rounded to whole yuan and then put in cents: 4 units at 45
  // yuan give 108 yuan, so 5,400 cents each for two.
  const crewFor = (job: Job, units: number): CrewMember[] =>
    users.map((user, place) => ({
      user,
      leader: Number(users.length > 1 && place === 0),
      commission: Math.round((job.unitprice * units * 0.6) / users.length) * 100,
    }))

  if (order.job.type === jobTypes.oneOff) order.servicetime = first
  // Runs on across the lines, so the parts of a package follow one another week by week.
  let servicetime = first
  for (const { job, qty } of order.lines) {
    // A one-off order is served in one visit. Others are split into visits of about three hours:
    // at 60 minutes a unit, 16 units become five visits of 3 and one of 1.
    const units =
      order.job.type === jobTypes.oneOff ? qty : Math.min(qty, Math.ceil(180 / job.usemin))
    // Only work for three or more full visits gets a rule. It must be added before the loop moves
    // `servicetime` on.
    if (qty >= 3 * units) addRule(order, job, units, servicetime, crewFor(job, units))
    for (let left = qty; left > 0 && servicetime < midnight(8); left -= units) {
      const booking = { job, worktimes: Math.min(units, left), servicetime }
      const visit = bookVisit(order, { ...booking, createtime: order.createtime })
      advance(visit, crewFor(job, visit.worktimes), faker)
      servicetime += week
    }
  }
}

/** Hands most visits that clash to a colleague who is free, as a dispatcher would have done. */
export function spreadVisits(visits: WorkOrder[], workers: User[]) {
  const booked = new Map(workers.map(user => [user, [] as WorkOrder[]]))
  const endOf = (visit: WorkOrder) => visit.servicetime + minutesOf(visit) * 60
  // Visits that merely touch, one ending as the other begins, do not clash.
  const isFree = (user: User, visit: WorkOrder) =>
    booked
      .get(user)
      ?.every(other => endOf(other) <= visit.servicetime || endOf(visit) <= other.servicetime)

  let clashes = 0
  for (const visit of visits.filter(({ servicetime }) => servicetime > midnight(-7))) {
    for (const worker of visit.workers) {
      // Every fifth clash is left as it is, and only real clashes are counted.
      if (!isFree(worker.user, visit) && ++clashes % 5) {
        const colleagues = workers.filter(
          user =>
            user.status === staffStatuses.enabled &&
            user.storeid === worker.user.storeid &&
            visit.workers.every(other => other.user !== user),
        )
        // Only the person changes; commission, leader and steps stay with the place in the crew.
        // Without a free colleague the clash remains.
        worker.user = colleagues.find(user => isFree(user, visit)) ?? worker.user
      }
      // Booked under whoever ends up with the visit, so that later visits are checked against it.
      booked.get(worker.user)?.push(visit)
    }
  }
}

function addRule(
  order: SaleOrder,
  job: Job,
  employnum: number,
  starttime: number,
  workers: CrewMember[],
) {
  const start = new Date(starttime * 1000)
  // Repeats weekly at the first visit's weekday and local time: a Tuesday at 14:30 gives '2' and
  // '14:30'.
  order.rules.push({
    cycleid: order.rules.length + 1,
    cycletype: 2,
    cycleinterval: 1,
    cycleday: String(start.getDay() || 7),
    cycletime: start.toTimeString().slice(0, 5),
    starttime,
    notifyday: 3,
    weekendpostponed: 0,
    job,
    employnum,
    status: 1,
    workers,
  })
}

/** Brings a visit as far as the clock has come. */
function advance(visit: WorkOrder, crew: CrewMember[], faker: Faker) {
  // Drawn whatever the time of day, so that the data that follows stays the same.
  const luck = faker.number.float()
  const { servicetime, place } = visit
  const end = servicetime + minutesOf(visit) * 60
  // The one draw decides everything: below 0.04 cancelled, below 0.3 unassigned if still ahead,
  // above 0.8 without commission.
  if (luck < 0.04) {
    visit.serviceorderstatus = visitStatuses.cancelled
    return
  }
  if (luck < 0.3 && servicetime > midnight()) return
  sendCrew(visit, luck > 0.8 ? crew.map(member => ({ ...member, commission: 0 })) : crew)

  const point = `${place.geolng},${place.geolat}`
  // Received twelve hours ahead, begun four minutes early and ended seven minutes late.
  const times = [servicetime - 12 * hour, servicetime - 240, end + 420]
  for (const worker of visit.workers) {
    times.forEach((time, step) => {
      if (time < now()) worker.steps[step] = { time, point: step ? point : undefined }
    })
  }
  // The last step exists only once its time has passed, so its absence means that the visit is not
  // over.
  if (!visit.workers[0]?.steps[2]) return
  visit.serviceorderstatus = visitStatuses.done
  if (luck > 0.5) visit.imgs = ['photos/couch-and-lamp.png', 'photos/window.png', 'photos/bed.png']
  if (luck > 0.6 && end + day < now()) {
    visit.commenttime = end + day
    visit.rating = { stars: luck > 0.7 ? 5 : 4, content: '准时上门，做事仔细，下次还约。' }
  }
}
