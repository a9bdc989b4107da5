/*
 * Books one more visit on an order that is still open. The request passes its checks first, on the
 * job, the quantity and then the address and crew, and only after that does bookVisit change the
 * order and sendCrew assign the workers.
 */
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { timeOf } from '../../base/time'
import { addressOf, placeFrom } from '../../data/customers/addresses'
import { crewFrom, openOrderOf, type WorkerEntry } from '../../data/orders/order-actions'
import { bookVisit, type Place, sendCrew, usedQuantity } from '../../data/orders/order-records'
import type { Endpoints, Session } from '../../endpoint'

type Booking = Partial<Place> & {
  orderid: string
  /** 0 for the order's own. */
  addressid?: number
  employcode: string
  worktimes: number
  servicetime: string
  commentservice?: string
  workerlist?: WorkerEntry[]
}

export const endpoints: Endpoints<Session> = {
  'serviceorder/serviceordersave': (booking: Booking, session) => {
    const { orderid, addressid, employcode, worktimes, commentservice = '' } = booking
    const order = openOrderOf(session, orderid)
    const { job, qty } = find(
      order.lines,
      line => line.job.employcode === employcode,
      '订单中没有该服务项目',
    )
    // Written as a negation so that NaN or a missing number is refused as well.
    if (!(worktimes > 0)) throw new Refusal('数量不正确')
    // With 10 bought and 7 used, a visit of 3 still fits and one of 4 is refused.
    if (worktimes + usedQuantity(order, job) > qty) throw new Refusal('预约数量超过剩余数量')

    // The starting point for the visit's place: the chosen address, or else the order's own.
    // placeFrom combines it with the fields sent in the booking.
    const known = addressid ? addressOf(session, order.customer, addressid).place : order.place
    const crew = crewFrom(session, booking.workerlist)
    const visit = bookVisit(order, {
      job,
      worktimes,
      place: placeFrom(booking, known),
      servicetime: timeOf(booking.servicetime),
      commentservice,
    })
    sendCrew(visit, crew)
    return { serviceno: visit.serviceno }
  },
}
