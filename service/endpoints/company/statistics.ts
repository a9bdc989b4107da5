/*
 * Computes the figures for the home page and the reports on orders, commissions, customers and
 * aunties. Nothing is stored: each call filters the records by time, groups them and sums up.
 * Customers and aunties share countByStaff, since both carry a creator and a createtime.
 */
import { groupBy, sum } from '../../base/rows'
import { dayText, inDays, now } from '../../base/time'
import { aunties } from '../../data/aunties/aunties'
import type { User } from '../../data/company/staff'
import { customers } from '../../data/customers/customers'
import { isStanding, orderStatuses } from '../../data/orders/order-records'
import { saleOrders, workOrders } from '../../data/orders/sale-orders'
import type { Endpoints, Session } from '../../endpoint'

type Range = { stime?: string; etime?: string }

/** Counts records by the member of staff who entered them. */
function countByStaff(
  records: { creator: User; createtime: number }[],
  { stime, etime, adminunicode }: Range & { adminunicode?: string },
) {
  // A missing or empty adminunicode keeps the records of all staff.
  const counted = records
    .filter(record => inDays(record.createtime, stime, etime))
    .filter(record => !adminunicode || record.creator.unicode === adminunicode)
  const byStaff = groupBy(counted, record => record.creator)
  // The total equals the sum of the rows, because both come from the same filtered records. Rows
  // run from the highest count down.
  return {
    total: counted.length,
    admintotal: byStaff
      .map(([{ truename }, { length }]) => ({ truename, total: length }))
      .sort((a, b) => b.total - a.total),
  }
}

export const endpoints: Endpoints<Session> = {
  'statistics/homedata': (_, session) => {
    const today = dayText(now())
    // Cancelled orders are left out here, whereas ordercount keeps them as a status row of their
    // own.
    const orders = saleOrders(session).filter(
      order => order.orderstatus !== orderStatuses.cancelled,
    )
    const ofToday = orders.filter(order => dayText(order.createtime) === today)
    // Compares year and month only: 2024-05-17 and 2024-05-02 both shorten to 2024-05.
    const isThisMonth = (time: number) => dayText(time).slice(0, 7) === today.slice(0, 7)
    return {
      orderCountMonth: orders.filter(order => isThisMonth(order.createtime)).length,
      orderCountDay: ofToday.length,
      orderAmountDay: sum(ofToday, order => order.ordermoney),
    }
  },

  'statistics/ordercount': (range: { starttime?: string; endtime?: string }, session) => {
    // Selected by the time the order was created, not by when it was paid or served.
    const orders = saleOrders(session).filter(order =>
      inDays(order.createtime, range.starttime, range.endtime),
    )
    return {
      list: groupBy(orders, order => order.orderstatus).map(([orderstatus, ofStatus]) => ({
        orderstatus,
        ordertotal: ofStatus.length,
        ordermoney: sum(ofStatus, order => order.ordermoney),
      })),
    }
  },

  'statistics/workercommission': (
    { stime, etime, adminunicode }: Range & { adminunicode?: string[] },
    session,
  ) => {
    // Goes by the time of service, and flattens visits into their workers, so a visit with two
    // workers adds one entry to each. The staff filter is a list here, and an empty one keeps
    // everybody.
    const workers = workOrders(session)
      .filter(visit => isStanding(visit) && inDays(visit.servicetime, stime, etime))
      .flatMap(visit => visit.workers)
      .filter(({ user }) => !adminunicode?.length || adminunicode.includes(user.unicode))
    // An entry whose commission is zero or missing counts in totalunset as well as in total, and
    // adds nothing to the money.
    return {
      list: groupBy(workers, ({ user }) => user).map(([{ truename }, ofWorker]) => ({
        truename,
        total: ofWorker.length,
        totalunset: ofWorker.filter(({ commission }) => !commission).length,
        totalmoney: sum(ofWorker, ({ commission }) => commission),
      })),
    }
  },

  'statistics/customercount': (request: Range & { adminunicode?: string }, session) =>
    countByStaff(customers(session), request),

  'statistics/auntiecount': (request: Range & { adminunicode?: string }, session) =>
    countByStaff(aunties(session), request),
}
