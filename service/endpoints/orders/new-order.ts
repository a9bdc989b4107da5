/*
 * Creates a sale order from one request, together with whatever has to exist around it: a
 * customer, a first address, a payment, a first visit with its crew. orderFrom gathers the order
 * from buyerOf, placeOf and goodsOf, which may refuse but store nothing. The endpoint then
 * resolves the crew and takes the payment, and only afterwards books the visit and adds customer,
 * address and order. That sequence matters, since a refusal halfway must not leave a customer
 * without an order.
 */
import { nextNumber } from '../../base/memory'
import { Refusal } from '../../base/refusal'
import { timeOf } from '../../base/time'
import { staffOf } from '../../data/company/staff'
import { addAddress, addressesOf, addressOf, placeFrom } from '../../data/customers/addresses'
import { type Customer, customerOf, customers, newCustomer } from '../../data/customers/customers'
import { toCents } from '../../data/money/books'
import { jobOf } from '../../data/orders/jobs'
import { crewFrom, type Payment, payOrder, type WorkerEntry } from '../../data/orders/order-actions'
import {
  bookVisit,
  newSaleOrder,
  type Place,
  type SaleOrder,
  sendCrew,
} from '../../data/orders/order-records'
import { saleOrders } from '../../data/orders/sale-orders'
import type { Endpoints, Session } from '../../endpoint'

/** Amounts are yuan. */
type NewOrder = Payment &
  Partial<Place & Pick<SaleOrder, 'sourcecode' | 'channelno' | 'commentservice'>> & {
    customerid?: string
    addressid?: number
    employcode: string
    qty?: number
    /**
     * When sent, these become the order's lines in place of the single job. qty then no longer
     * affects the lines, though it still sets the size of the first visit.
     */
    employs?: { code: string; count: number; price: number }[]
    servicetime?: string
    workerlist?: WorkerEntry[]
    adminunicode?: string
    ordercommissionmoney?: number
    /**
     * Anything but 0 has the order paid within the same request.
     */
    paystatus: number
  }

/** Who is not known by code is looked for by phone, and else is somebody new. */
function buyerOf(request: NewOrder, session: Session): Customer {
  const { customerid, sourcecode = '' } = request
  if (customerid) return customerOf(session, customerid)
  // home is what remains of the place without name and phone. A new customer is only built here;
  // ordersave adds it to the list once the order holds.
  const { contactname, contactmobile, ...home } = placeFrom(request)
  return (
    customers(session).find(({ mobile }) => mobile === contactmobile) ?? {
      ...newCustomer(`K${nextNumber()}`, session.user),
      ...home,
      username: contactname,
      mobile: contactmobile,
      sourcecode,
    }
  )
}

/** What was sent holds: an entry of the address book only supplies a number that is missing. */
function placeOf(request: NewOrder, customer: Customer, session: Session) {
  const { addressid, contactmobile } = request
  // An addressid of 0 counts as none.
  const entry = addressid ? addressOf(session, customer, addressid) : undefined
  const place = placeFrom({
    ...request,
    contactmobile: contactmobile ?? entry?.place.contactmobile,
  })
  if (!place.contactmobile) throw new Refusal('请输入手机号')
  return place
}

function goodsOf({ employcode, qty = 1, employs }: NewOrder, session: Session) {
  // A job with status 0 can no longer be ordered.
  const job = jobOf(session, employcode)
  if (!job.status) throw new Refusal('该服务项目已停用')
  const lines = employs?.map(({ code, count, price }) => ({
    job: jobOf(session, code),
    qty: count,
    unitprice: toCents(price),
  }))
  // Without employs the job itself is the only line, one unit if no qty came. At 80 yuan that is a
  // line of qty 1 and unitprice 8000.
  return { job, lines: lines ?? [{ job, qty, unitprice: toCents(job.unitprice) }] }
}

function orderFrom(request: NewOrder, session: Session): SaleOrder {
  const { servicetime, adminunicode, ordercommissionmoney } = request
  const { sourcecode = '', channelno = '', commentservice = '' } = request
  const { accountcode, commentpay = '' } = request
  const customer = buyerOf(request, session)
  const ordermoney = toCents(request.ordermoney)
  // The second test also catches NaN, which the comparison with 0 lets through.
  if (ordermoney <= 0 || !Number.isSafeInteger(ordermoney)) throw new Refusal('金额不正确')
  if (toCents(ordercommissionmoney) < 0) throw new Refusal('销售提成不能小于0')
  // A servicetime of 0 stands for no appointment, and ordersave then books no visit. An
  // adminunicode that matches nobody leaves the order without a seller instead of refusing it. The
  // && keeps a commission that was not sent undefined, apart from one of 0.
  return {
    ...newSaleOrder(nextNumber(), {
      customer,
      storeid: session.user.switchstoreid,
      place: placeOf(request, customer, session),
      ...goodsOf(request, session),
      ordermoney,
    }),
    servicetime: servicetime ? timeOf(servicetime) : 0,
    seller: staffOf(session).find(user => user.unicode === adminunicode),
    ordercommissionmoney: ordercommissionmoney && toCents(ordercommissionmoney),
    accountcode,
    commentpay,
    commentservice,
    sourcecode,
    channelno,
  }
}

export const endpoints: Endpoints<Session> = {
  /** An order with a time is also its first visit. */
  'serviceorder/ordersave': (request: NewOrder, session) => {
    // Asked for before a customer is added, who would get demonstration orders otherwise.
    const orders = saleOrders(session)
    const order = orderFrom(request, session)
    const { customer, place, job, servicetime } = order
    // The crew is resolved before the payment, so that a refused worker cannot follow money
    // already taken.
    const crew = crewFrom(session, request.workerlist)
    if (request.paystatus) payOrder(session, order, request)

    // Nothing is refused from here on.
    if (servicetime) {
      sendCrew(bookVisit(order, { job, worktimes: request.qty ?? 1, servicetime }), crew)
    }
    // A known customer is the very object from the list, so includes tells it from the one buyerOf
    // has just built.
    if (!customers(session).includes(customer)) customers(session).push(customer)
    // The order's place becomes an address only for a customer who has none yet.
    if (!addressesOf(session, customer).length) addAddress(session, customer, place)
    // Put in front, so the latest order comes first.
    orders.unshift(order)
    return { orderid: order.orderid }
  },
}
