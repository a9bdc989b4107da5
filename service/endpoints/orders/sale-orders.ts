/*
 * Finds, shows, changes, collects payment for and closes sale orders. The list and the detail
 * share listed, and details adds what only a single order needs. Orders hold their money in cents,
 * so amounts are divided by 100 on the way out and go through toCents on the way in. The changing
 * endpoints work on the stored order directly, which is why their checks come before the writes
 * they guard.
 */
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find, statusTotal } from '../../base/rows'
import { memberOf } from '../../data/company/staff'
import { storeName } from '../../data/company/stores'
import { sources } from '../../data/customers/customer-marks'
import { toCents } from '../../data/money/books'
import { jobTypes } from '../../data/orders/jobs'
import {
  openOrderOf,
  orderOf,
  type Payment,
  payOrder,
  visibleOrders,
} from '../../data/orders/order-actions'
import {
  boughtQuantity,
  minutesOf,
  orderStatuses,
  priceOf,
  type SaleOrder,
  usedQuantity,
  visitStatuses,
} from '../../data/orders/order-records'
import { saleOrders } from '../../data/orders/sale-orders'
import type { Endpoints, Session } from '../../endpoint'

type ById = { orderid: string }

type Query = Paging & {
  orderstatus?: number
  ordertype?: number
  keyword?: string
  customerid?: string
}

/**
 * Apart from the order's id every field is optional, and one that is missing leaves its value
 * alone.
 */
type Update = ById & { adminunicode?: string; ordercommissionmoney?: number } & Partial<
    Pick<SaleOrder, 'sourcecode' | 'channelno' | 'commentservice' | 'commentaftersale'>
  >

/** Here the amounts are yuan. */
function listed(order: SaleOrder) {
  // Times count in seconds and durations in minutes: a start at 36000 with 120 minutes of work
  // ends at 43200. An order without a time keeps 0 as its end too.
  const { job, servicetime } = order
  const worktimes = boughtQuantity(order)
  // An order without lines has no unit, hence the optional access.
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
  const isPackage = job.type === jobTypes.package

  // A package shows its job's own price, already in yuan, and other orders the sum of their lines.
  // Points convert at 100 to the yuan, so 250 are worth 2.5. Empty payment comments and channel
  // numbers turn into undefined, and paystatus is 1 as soon as there is a paytime.
  return {
    ...listed(order),
    orderid: order.orderid,
    orderorimoney: isPackage ? job.unitprice : priceOf(lines) / 100,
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
    storename: storeName(session, order.storeid),
    accountcode: order.accountcode,
    paystatus: Number(order.paytime > 0),
    paytime: order.paytime,
    servicelist: isPackage ? lines.map(line => listedPart(order, line)) : undefined,
  }
}

/**
 * unitprice stays in cents here, unlike the amounts in listed: a part at 19.9 yuan goes out as
 * 1990. qtyuse counts this job alone, where worktimesuse covers the whole order.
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
    // Criteria that were not sent match each order's own value. The keyword is trimmed and may
    // occur in the name, the phone or the address.
    const found = visibleOrders(session).filter(
      ({ job, customer, place }) =>
        job.type === (ordertype ?? job.type) &&
        customer.unicode === (customerid ?? customer.unicode) &&
        [place.contactname, place.contactmobile, place.address].some(text =>
          text.includes(keyword.trim()),
        ),
    )
    // The status is applied separately because statustotal counts found. With 5 open and 3 done
    // orders, asking for the done ones lists 3 while the totals still say 5 and 3.
    const ofStatus = found.filter(order => order.orderstatus === (orderstatus ?? order.orderstatus))
    return {
      ...paged(ofStatus, query, order => ({
        ...listed(order),
        id: order.orderid,
        companystoreid: order.storeid,
      })),
      statustotal: statusTotal(found, order => order.orderstatus),
    }
  },

  'serviceorder/detail': ({ orderid }: ById, session) =>
    details(orderOf(session, orderid), session),

  'serviceorder/orderupdate': (update: Update, session) => {
    const { orderid, adminunicode, ordercommissionmoney, ...texts } = update
    const order = orderOf(session, orderid)
    // Compared with undefined so that 0 can be saved as a commission; an absent one changes
    // nothing.
    if (ordercommissionmoney !== undefined) {
      if (ordercommissionmoney < 0) throw new Refusal('销售提成不能小于0')
      order.ordercommissionmoney = toCents(ordercommissionmoney)
    }
    // An empty code keeps the present seller, so this request cannot remove one.
    if (adminunicode) order.seller = memberOf(session, adminunicode)
    Object.assign(order, texts)
    return {}
  },

  'serviceorder/orderpay': ({ orderid, ...payment }: ById & Payment, session) => {
    const order = orderOf(session, orderid)
    // A second try after a time-out must not take the money twice.
    if (order.paytime) throw new Refusal('订单已支付，请勿重复收款')
    if (order.orderstatus === orderStatuses.cancelled) throw new Refusal('订单已关闭')
    // Reached only by an order that is neither paid nor cancelled.
    payOrder(session, order, payment)
    return { orderid }
  },

  'serviceorder/orderclose': ({ orderid }: ById, session) => {
    const order = openOrderOf(session, orderid)
    order.orderstatus = orderStatuses.cancelled
    // Visits still ahead are cancelled with the order. Those at done or a higher status stay,
    // which relies on the numeric order of visitStatuses.
    for (const visit of order.visits) {
      if (visit.serviceorderstatus < visitStatuses.done) {
        visit.serviceorderstatus = visitStatuses.cancelled
      }
    }
    return {}
  },
}
