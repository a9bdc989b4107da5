/*
 * Lists the visits booked under orders, shows their details and schedule, and changes them. The
 * list draws on visibleOrders, while the other handlers find visits in workOrders(session) and
 * edit the found object in place. Answers are built in layers: inBrief gives the common fields and
 * listed adds order, crew and step times. A visit becomes done here only through workeraction,
 * once its whole crew has reported the last step, and that in turn may finish the order.
 */
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find, statusTotal } from '../../base/rows'
import { inDays, now, timeOf } from '../../base/time'
import {
  crewFrom,
  listedWorker,
  visibleOrders,
  type WorkerEntry,
} from '../../data/orders/order-actions'
import {
  boughtQuantity,
  finishIfServed,
  isStanding,
  minutesOf,
  sendCrew,
  usedQuantity,
  visitStatuses,
  type WorkOrder,
} from '../../data/orders/order-records'
import { workOrders } from '../../data/orders/sale-orders'
import { type Endpoints, photoList, type Session } from '../../endpoint'

type ById = { serviceno: string }

type Query = Paging & {
  keyword?: string
  customerid?: string
  orderid?: string
  serviceorderstatus?: number
  setcommission?: number
  starttime?: string
  endtime?: string
}

type Update = ById & {
  servicetime?: string
  commentservice?: string
  workerlist?: WorkerEntry[]
}

type Step = ById & {
  workerunicode: string
  actionstatus: number
  geolng?: string
  geolat?: string
}

const visitOf = (session: Session, serviceno: string) =>
  find(workOrders(session), visit => visit.serviceno === serviceno, '预约不存在')

/**
 * Guards changes that need a visit still under way. Statuses are compared as numbers, so done and
 * whatever is numbered above it is refused.
 */
function openVisitOf(session: Session, serviceno: string) {
  const visit = visitOf(session, serviceno)
  if (visit.serviceorderstatus >= visitStatuses.done) throw new Refusal('预约已结束')
  return visit
}

/**
 * One hit in the contact's name, mobile or address, or in a worker's name or mobile, is enough. A
 * missing or blank keyword trims to an empty string, which every text includes, so it filters
 * nothing out.
 */
function mentions({ place, workers }: WorkOrder, keyword = '') {
  const ofWorkers = workers.flatMap(({ user }) => [user.truename, user.mobile])
  return [place.contactname, place.contactmobile, place.address, ...ofWorkers].some(text =>
    text.includes(keyword.trim()),
  )
}

/**
 * Tests all conditions of the query but the status, which the list applies later because it also
 * counts visits per status. A customerid or orderid that is missing or empty counts as not asked
 * for.
 */
function matches(visit: WorkOrder, { customerid, orderid, setcommission, ...query }: Query) {
  const { order, workers } = visit
  // An empty crew passes `every`, so a visit without workers counts as set (1); one worker whose
  // commission is 0 or missing makes it 0. Below, a missing setcommission falls back to isSet and
  // matches both kinds, while 0 really asks for the unset ones.
  const isSet = Number(workers.every(worker => worker.commission))
  return (
    (!customerid || order.customer.unicode === customerid) &&
    (!orderid || order.orderid === orderid) &&
    (setcommission ?? isSet) === isSet &&
    inDays(visit.servicetime, query.starttime, query.endtime) &&
    mentions(visit, query.keyword)
  )
}

const inBrief = (visit: WorkOrder) => ({
  serviceno: visit.serviceno,
  serviceorderstatus: visit.serviceorderstatus,
  servicetime: visit.servicetime,
  serviceendtime: minutesOf(visit),
  employname: visit.job.employname,
  contactname: visit.place.contactname,
  address: visit.place.address,
})

/**
 * The position in a worker's steps is the actionstatus that workeraction stored: 0 received, 1
 * started, 2 ended. A step not yet reported gives time 0 and no point, so a worker who has only
 * received the visit shows a receivedtime and two zeros.
 */
const listed = (visit: WorkOrder) => ({
  ...inBrief(visit),
  orderid: visit.order.orderid,
  employtype: visit.job.type,
  unit: visit.job.unit,
  worktimes: visit.worktimes,
  contactmobile: visit.place.contactmobile,
  commentservice: visit.commentservice,
  workerlist: visit.workers.map(({ steps, ...worker }) => ({
    ...listedWorker(worker),
    receivedtime: steps[0]?.time ?? 0,
    geopointreceived: steps[0]?.point,
    starttime: steps[1]?.time ?? 0,
    geopointstart: steps[1]?.point,
    endtime: steps[2]?.time ?? 0,
    geopointend: steps[2]?.point,
  })),
})

export const endpoints: Endpoints<Session> = {
  /** The latest first. */
  'serviceorder/servicelist': (query: Query, session) => {
    // The filter makes a new array, so sorting it leaves the order of the stored visits alone.
    const found = visibleOrders(session)
      .flatMap(order => order.visits)
      .filter(visit => matches(visit, query))
      .sort((a, b) => b.servicetime - a.servicetime)
    // Without a requested status each one is compared with itself and passes. Status 0 is a real
    // filter, since `??` replaces only a missing value.
    const ofStatus = found.filter(
      ({ serviceorderstatus: status }) => status === (query.serviceorderstatus ?? status),
    )
    // The rows come from ofStatus but the totals from found, so the count of every status stays
    // the same whichever one is selected.
    return {
      ...paged(ofStatus, query, visit => ({
        ...listed(visit),
        ordertype: visit.order.job.type,
        companystoreid: visit.order.storeid,
        customerid: visit.order.customer.unicode,
      })),
      statustotal: statusTotal(found, visit => visit.serviceorderstatus),
    }
  },

  'serviceorder/serviceorderdetail': ({ serviceno }: ById, session) => {
    const visit = visitOf(session, serviceno)
    const { order } = visit
    // worktimes from listed belongs to this visit, while those in orderinfo are the quantities
    // bought and used over the whole order.
    return {
      ...listed(visit),
      commenttime: visit.commenttime,
      createtime: visit.createtime,
      imgs: photoList(visit.imgs, session),
      orderinfo: {
        orderno: order.orderno,
        ordertype: order.job.type,
        employname: order.job.employname,
        worktimes: boughtQuantity(order),
        worktimesuse: usedQuantity(order),
        // Here alone in cents.
        ordermoney: order.ordermoney,
      },
    }
  },

  /** Of all stores: a worker is taken whoever has booked them. */
  'serviceorder/schedule': (query: { starttime: string; keyword?: string }, session) => ({
    list: workOrders(session)
      .filter(visit => isStanding(visit) && mentions(visit, query.keyword))
      .filter(visit => inDays(visit.servicetime, query.starttime, query.starttime))
      .sort((a, b) => a.servicetime - b.servicetime)
      .flatMap(visit =>
        visit.workers.map(worker => ({
          ...inBrief(visit),
          ...listedWorker(worker),
          id: `${visit.serviceno}-${worker.user.unicode}`,
        })),
      ),
  }),

  'serviceorder/serviceorderworker': ({ serviceno, workerlist }: Update, session) => {
    // Arguments are evaluated from left to right, so an ended visit is refused before the crew is
    // even looked up.
    sendCrew(openVisitOf(session, serviceno), crewFrom(session, workerlist))
    return { serviceno }
  },

  /** Commissions can still be set once the visit is over. */
  'serviceorder/orderserviceupdate': (update: Update, session) => {
    const { serviceno, servicetime, commentservice, workerlist } = update
    // Only a new time requires an open visit; a request with just a crew or a comment is accepted
    // for an ended one too.
    const visit = (servicetime ? openVisitOf : visitOf)(session, serviceno)
    // Comes before the assignments below, so that if the crew is refused, time and comment stay as
    // they were.
    if (workerlist) sendCrew(visit, crewFrom(session, workerlist))
    if (servicetime) visit.servicetime = timeOf(servicetime)
    // A comment that is not sent keeps the stored one, while an empty string clears it.
    visit.commentservice = commentservice ?? visit.commentservice
    return { serviceno }
  },

  'serviceorder/serviceordercancel': ({ serviceno }: ById, session) => {
    openVisitOf(session, serviceno).serviceorderstatus = visitStatuses.cancelled
    return { serviceno }
  },

  'serviceorder/servicecommenturl': ({ serviceno }: ById, session) => {
    const { serviceorderstatus } = visitOf(session, serviceno)
    if (serviceorderstatus !== visitStatuses.done) throw new Refusal('服务完成后才能评价')
    return { url: `${session.origin}/webapp/#/visit/${session.company.companycode}/${serviceno}` }
  },

  /** A step that was forgotten can be made up for after the last one. */
  'serviceworker/workeraction': ({ serviceno, workerunicode, ...step }: Step, session) => {
    const visit = visitOf(session, serviceno)
    if (!isStanding(visit)) throw new Refusal('预约已取消')
    const worker = find(visit.workers, ({ user }) => user.unicode === workerunicode)
    const point = step.geolng && `${step.geolng},${step.geolat}`
    // Reporting the same step again overwrites its time and point.
    worker.steps[step.actionstatus] = { time: now(), point }
    // With two workers, the first one's step 2 leaves the status alone and the second one's makes
    // the visit done. Earlier steps are not looked at, so a skipped one does not hold this up.
    if (visit.workers.every(({ steps }) => steps[2])) visit.serviceorderstatus = visitStatuses.done
    // Has to follow the status change, so that the order is judged with this visit already counted
    // as done.
    finishIfServed(visit.order)
    return {}
  },
}
