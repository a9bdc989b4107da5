/*
 * Defines the search for sale orders and the full details of one. Both answers are built from the
 * same shared members, so a key changed there changes in the list and in the details alike. The
 * list adds only the contact, while the details add the whole place, the payment and the parts of
 * a package. Note that `serviceendtime` is read as a point in time here, while `visitHours` reads
 * the same key as minutes for work orders.
 */
import { chinaTime } from '#/base/records/china-time'
import {
  flag,
  integer,
  list,
  named,
  real,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { cents, coded, looseReal, seconds } from '#/base/records/record-kinds'
import { JobType } from '#/models/values/job-type'
import { SaleOrderStatus } from '#/models/values/statuses'
import { contactMembers, contactPlaceMembers, statusTotal } from './order-members'

/** Whatever is left out filters nothing. */
export const QuerySaleOrderRequestContent = record({
  status: named('orderstatus', coded(SaleOrderStatus)),
  type: named('ordertype', coded(JobType)),
  keyword: text,
  customerUnicode: named('customerid', text),
  page: required(integer),
  limit: required(integer),
})
export type QuerySaleOrderRequestContent = ValueOf<typeof QuerySaleOrderRequestContent>

/**
 * Shared by an order and each part of a package. A part's `unitPrice` is read as cents, though the
 * order's own amounts are yuan, so the two must not be added up as they are.
 */
const jobMembers = {
  jobCode: named('employcode', text),
  jobName: named('employname', text),
  unitId: named('unit', integer),
}

/**
 * The two times arrive in different forms: `servicetime` goes through `chinaTime` and `createtime`
 * through `seconds`. Swapping the kinds would misread both.
 */
const saleOrderMembers = {
  ...jobMembers,
  orderNo: named('orderno', text),
  status: named('orderstatus', coded(SaleOrderStatus)),
  jobType: named('ordertype', coded(JobType)),
  customerUnicode: named('customerid', text),
  referenceCode: named('sourcecode', text),
  /** Units that were bought, and that appointments have been booked for. */
  totalTimes: named('worktimes', looseReal),
  usedTimes: named('worktimesuse', looseReal),
  /** Yuan. */
  orderAmount: named('ordermoney', looseReal),
  serviceTime: named('servicetime', chinaTime),
  createTime: named('createtime', seconds),
}

/**
 * The id is read from the key `id`, but requests about the order send it as `orderid`. It is
 * required because those requests cannot be made without it.
 */
const QuerySaleOrderItem = record({
  ...saleOrderMembers,
  ...contactMembers,
  id: required(text),
  storeId: named('companystoreid', integer),
})
export type QuerySaleOrderItem = ValueOf<typeof QuerySaleOrderItem>

/**
 * A status code that is not known is counted as unpaid. Entries are not merged, so with one entry
 * for unpaid and one for an unknown code the list holds unpaid twice, and a reader has to add them
 * up.
 */
export const QuerySaleOrderResponseContent = record({
  total: integer,
  list: list(QuerySaleOrderItem),
  statusCounts: named('statustotal', statusTotal(SaleOrderStatus, SaleOrderStatus.unpaid)),
})

/**
 * Shared with the requests that save, charge or repeat an order, so that they all send the id
 * under the same key and none can leave it out.
 */
export const orderId = named('orderid', required(text))

/** Of every operation that needs to know no more than the order. */
export const SaleOrderRequestContent = record({ orderId })

/** A part of a package. */
const SaleOrderSubJob = record({
  ...jobMembers,
  quantity: named('qty', looseReal),
  usedQuantity: named('qtyuse', looseReal),
  unitPrice: named('unitprice', cents),
})

/** Amounts are yuan. */
export const SaleOrderDetailsResponseContent = record({
  ...saleOrderMembers,
  ...contactPlaceMembers,
  serviceEndTime: named('serviceendtime', chinaTime),
  /** Before anything was taken off. */
  priceAmount: named('orderorimoney', looseReal),
  pointsAmount: named('use_points_money', looseReal),
  usePoints: named('use_points', integer),
  serviceRemind: named('commentservice', text),
  paymentRemark: named('commentpay', text),
  /** What the customer wrote when buying. */
  comment: text,
  afterSaleRemark: named('commentaftersale', text),
  saleStaffFee: named('ordercommissionmoney', real),
  saleStaffCode: named('adminunicode', text),
  saleStaffName: named('truename', text),
  referenceName: named('sourcename', text),
  channelCode: named('channelno', text),
  storeName: named('storename', text),
  accountCode: named('accountcode', text),
  paid: named('paystatus', flag),
  payTime: named('paytime', seconds),
  subJobs: named('servicelist', withDefault(list(SaleOrderSubJob), [])),
})
export type SaleOrderDetailsResponseContent = ValueOf<typeof SaleOrderDetailsResponseContent>
