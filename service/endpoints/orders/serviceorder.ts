/*
 * Handles the life of a sale order after its creation: lookup by number, filtered list, detail,
 * edits, payment and closing. Reading turns an order into an answer through listed, to which
 * details adds seller, source, store and, for packages, the parts. Writing changes the stored
 * order in place. Money is kept in cents and mostly travels in yuan; the unit prices of parts are
 * the exception.
 */
import { staffOf } from '../../data/company/staff'
import { stores } from '../../data/company/stores'
import { sources } from '../../data/customers/customer-marks'
import { toCents } from '../../data/money/books'
import {
  orderOf,
  type Payment,
  payOrder,
  statusTotal,
  visibleOrders,
} from '../../data/orders/order-actions'
import {
  boughtQuantity,
  minutesOf,
  orderStatuses,
  type SaleOrder,
  usedQuantity,
  visitStatuses,
} from '../../data/orders/order-records'
import { saleOrders } from '../../data/orders/sale-orders'
import { type Endpoints, find, type Paging, paged, Refusal, type Session } from '../../endpoint'

type Identified = { orderid: string }

type Query = Paging & {
  orderstatus?: number
  ordertype?: number
  keyword?: string
  customerid?: string
}

/**
 * The Pick names the plain fields that orderupdate copies over unchanged; seller and commission
 * stand apart because they need converting first.
 */
type Update = Identified & { adminunicode?: string; ordercommissionmoney?: number } & Partial<
    Pick<SaleOrder, 'sourcecode' | 'channelno' | 'commentservice' | 'commentaftersale'>
  >

/**
 * Decides in details whether the parts are listed and which original price is shown.
 */
const packageType = 2

/** Here the amounts are yuan. */
function listed(order: SaleOrder) {
  // serviceendtime adds the work's minutes, times 60, to a start in seconds: 90 minutes from 7200
  // end at 12600. The && leaves an unset start of 0 as the end as well.
  const { job, servicetime } = order
  const worktimes = boughtQuantity(order)
  // Taken from the first line and then compared with every line; a single different unit makes the
  // answer's unit undefined.
  const unit = order.lines[0]?.job.unit
  return {
    ...order.place,
    orderno: order.orderno,
    ordertype: job.type,
    employcode: job.employcode,
    employname: job.employname,
    // A package counts what its parts count, where they agree.
    unit: order.lines.every(line => line.job.unit === unit) ? unit : undefined,
    worktimes,
    worktimesuse: usedQuantity(order),
    servicetime,
    serviceendtime: servicetime && servicetime + minutesOf({ job, worktimes }) * 60,
    ordermoney: order.ordermoney / 100,
    customerid: order.customer.unicode,
    orderstatus: order.orderstatus,
    sourcecode: order.sourcecode,
    createtime: order.createtime,
  }
}

function details(order: SaleOrder, session: Session) {
  const { job, lines, seller, ordercommissionmoney } = order
  const isPackage = job.type === packageType
  // The lines' total in cents: 2 at 5000 and 1 at 3000 make 13000, shown as 130 yuan. A package
  // does not use it and shows its job's price, which needs no division.
  const price = lines.reduce((sum, line) => sum + line.qty * line.unitprice, 0)
  // seller, source and store may be unknown; their fields are then undefined and the detail still
  // goes out. A commission of 0 or none passes through the && unchanged.
  return {
    ...listed(order),
    orderid: order.orderid,
    orderorimoney: isPackage ? job.unitprice : price / 100,
    use_points: order.points,
    use_points_money: order.points / 100,
    comment: order.comment,
    commentservice: order.commentservice,
    commentpay: order.commentpay || undefined,
    commentaftersale: order.commentaftersale,
    ordercommissionmoney: ordercommissionmoney && ordercommissionmoney / 100,
    adminunicode: seller?.unicode,
    truename: seller?.truename,
    sourcename: sources(session).find(row => row.sourcecode === order.sourcecode)?.sourcename,
    channelno: order.channelno || undefined,
    storename: stores(session).find(store => store.id === order.storeid)?.storename,
    accountcode: order.accountcode,
    paystatus: Number(order.paytime > 0),
    paytime: order.paytime,
    servicelist: isPackage ? lines.map(line => listedPart(order, line)) : undefined,
  }
}

/**
 * Describes one line of a package. The price is passed on as stored, in cents, and qtyuse is
 * limited to this line's job.
 */
const listedPart = (order: SaleOrder, { job, qty, unitprice }: SaleOrder['lines'][number]) => ({
  employcode: job.employcode,
  employname: job.employname,
  unit: job.unit,
  qty,
  qtyuse: usedQuantity(order, job),
  unitprice,
})

export const endpoints: Endpoints<Session> = {
  'serviceorder/getOrderId': ({ orderno }: { orderno: string }, session) => ({
    orderid: find(saleOrders(session), order => order.orderno === orderno, '订单不存在').orderid,
  }),

  'serviceorder/orderlist': (query: Query, session) => {
    const { orderstatus, ordertype, keyword = '', customerid } = query
    // Starts from visibleOrders, not all orders. An ordertype of 0 is a real filter, since ??
    // gives way only to null and undefined. One of the three texts containing the keyword is
    // enough.
    const found = visibleOrders(session).filter(
      ({ job, customer, place }) =>
        job.type === (ordertype ?? job.type) &&
        customer.unicode === (customerid ?? customer.unicode) &&
        [place.contactname, place.contactmobile, place.address].some(text =>
          text.includes(keyword.trim()),
        ),
    )
    // Kept apart from found, whose counts per status must not shrink when one status is picked.
    const ofStatus = found.filter(order => order.orderstatus === (orderstatus ?? order.orderstatus))
    // Paged before mapping, so listed runs only for the rows that paged returns.
    const { total, list } = paged(ofStatus, query)
    return {
      total,
      list: list.map(order => ({
        ...listed(order),
        id: order.orderid,
        companystoreid: order.storeid,
      })),
      statustotal: statusTotal(found, order => order.orderstatus),
    }
  },

  'serviceorder/detail': ({ orderid }: Identified, session) =>
    details(orderOf(session, orderid), session),

  'serviceorder/orderupdate': (update: Update, session) => {
    const { orderid, adminunicode, ordercommissionmoney, ...texts } = update
    const order = orderOf(session, orderid)
    // A negative commission is refused before anything on the order has changed. Sent in yuan, it
    // is stored in cents: 12.5 becomes 1250.
    if (ordercommissionmoney !== undefined) {
      if (ordercommissionmoney < 0) throw new Refusal('销售提成不能小于0')
      order.ordercommissionmoney = toCents(ordercommissionmoney)
    }
    // Runs only when a code was sent; otherwise the seller stays.
    if (adminunicode) order.seller = find(staffOf(session), user => user.unicode === adminunicode)
    // Only the remaining fields are left in texts, so the yuan commission cannot overwrite the
    // cents stored above.
    Object.assign(order, texts)
    return {}
  },

  'serviceorder/orderpay': ({ orderid, ...payment }: Identified & Payment, session) => {
    const order = orderOf(session, orderid)
    // A second try after a time-out must not take the money twice.
    if (order.paytime) throw new Refusal('订单已支付，请勿重复收款')
    // Looked at after paytime, so an order both paid and cancelled is reported as paid.
    if (order.orderstatus === orderStatuses.cancelled) throw new Refusal('订单已关闭')
    payOrder(session, order, payment)
    return { orderid }
  },

  'serviceorder/orderclose': ({ orderid }: Identified, session) => {
    const order = orderOf(session, orderid)
    // Compares by size, so done and each status numbered above it count as ended and can no longer
    // be closed.
    if (order.orderstatus >= orderStatuses.done) throw new Refusal('订单已结束')
    order.orderstatus = orderStatuses.cancelled
    // Closing reaches down to the visits: those below done become cancelled, while finished work
    // keeps its status.
    for (const visit of order.visits) {
      if (visit.serviceorderstatus < visitStatuses.done) {
        visit.serviceorderstatus = visitStatuses.cancelled
      }
    }
    return {}
  },
}
