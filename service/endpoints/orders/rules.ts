/*
 * Keeps the rules by which an order's visits repeat: lists them, saves them and deletes them.
 * Rules live on the order itself and point to the job of one of its lines. What a client sees
 * passes through listed, which works out the last and next visit on each request, so neither is
 * stored.
 */
import { nextNumber } from '../../base/memory'
import { find, remove } from '../../base/rows'
import { now, timeOf } from '../../base/time'
import { nextVisit } from '../../data/orders/next-visit'
import {
  crewFrom,
  listedWorker,
  openOrderOf,
  orderOf,
  type WorkerEntry,
} from '../../data/orders/order-actions'
import {
  orderStatuses,
  type Rule,
  type SaleOrder,
  visitStatuses,
} from '../../data/orders/order-records'
import type { Endpoints, Session } from '../../endpoint'

type SaveRequest = Pick<Rule, 'cycletype' | 'cycleinterval' | 'cycletime' | 'employnum'> &
  Partial<Pick<Rule, 'cycleid' | 'cycleday' | 'notifyday' | 'weekendpostponed' | 'status'>> & {
    orderid: string
    starttime: string
    employcode: string
    workerlist?: WorkerEntry[]
  }

const running = 1
/**
 * Only reported by listed for an order that is over; the rule's own status is not changed for it.
 */
const finished = 10

function listed({ job, workers, ...rule }: Rule, order: SaleOrder) {
  const status = order.orderstatus >= orderStatuses.done ? finished : rule.status
  // Searches from the end of the visits, so it finds the last one in list order. Visits from
  // before the rule's start or for another job do not count.
  const last = order.visits.findLast(
    visit =>
      visit.job === job &&
      visit.serviceorderstatus === visitStatuses.done &&
      visit.servicetime >= rule.starttime,
  )
  // Only a running rule has a next visit; otherwise nexttime is 0, just as lasttime is 0 before
  // the first finished visit.
  return {
    ...rule,
    status,
    lasttime: last?.servicetime ?? 0,
    nexttime: status === running ? nextVisit(rule, now()) : 0,
    employname: job.employname,
    employcode: job.employcode,
    unit: job.unit,
    workerlist: workers.map(listedWorker),
  }
}

export const endpoints: Endpoints<Session> = {
  'serviceorder/ordercycledetail': ({ orderid }: { orderid: string }, session) => {
    const order = orderOf(session, orderid)
    return { list: order.rules.map(rule => listed(rule, order)) }
  },

  /** Replaces the whole rule, but for its status. */
  'serviceorder/ordercyclesave': (request: SaveRequest, session) => {
    const { orderid, cycleid, starttime, employcode, workerlist, ...given } = request
    const order = openOrderOf(session, orderid)
    const stored = cycleid && find(order.rules, rule => rule.cycleid === cycleid)
    // Order matters: the defaults come before given and yield to what was sent, while start, job
    // and workers come after it in their resolved form. A stored status is carried over unless the
    // request brings one.
    const rule: Rule = {
      cycleid: cycleid ?? nextNumber(),
      cycleday: given.cycletype === 1 ? '' : '1',
      notifyday: 3,
      weekendpostponed: 0,
      status: stored ? stored.status : running,
      ...given,
      starttime: timeOf(starttime),
      job: find(order.lines, ({ job }) => job.employcode === employcode, '订单中没有该项目').job,
      workers: crewFrom(session, workerlist),
    }
    // The stored object is kept and overwritten. Optional fields left out fall back to their
    // defaults: a notifyday of 5 returns to 3 when the request has none.
    if (stored) Object.assign(stored, rule)
    else order.rules.push(rule)
    return { cycleid: rule.cycleid }
  },

  'serviceorder/ordercycledel': (request: { orderid: string; cycleid: number }, session) => {
    // Goes through orderOf where saving uses openOrderOf, so deleting does not ask for an open
    // order.
    remove(orderOf(session, request.orderid).rules, rule => rule.cycleid === request.cycleid)
    return {}
  },
}
