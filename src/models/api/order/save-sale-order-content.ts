import { flag, integer, list, named, real, record, text } from '#/base/records/record'
import { dateTime } from '#/base/records/record-kinds'
import { contactPlaceMembers, workerEntries } from './order-members'
import { orderId } from './sale-order-content'

// All money in these requests is yuan.

const extraDataMembers = {
  saleStaffCode: named('adminunicode', text),
  referenceCode: named('sourcecode', text),
  saleStaffFee: named('ordercommissionmoney', real),
  channelCode: named('channelno', text),
  serviceRemind: named('commentservice', text),
}

const paymentMembers = {
  orderAmount: named('ordermoney', real),
  accountCode: named('accountcode', text),
  paymentRemark: named('commentpay', text),
}

export const CreateSaleOrderRequestContent = record({
  customerUnicode: named('customerid', text),
  /** An entry of the customer's address book. */
  addressId: named('addressid', integer),
  ...contactPlaceMembers,
  serviceTime: named('servicetime', dateTime),
  jobCode: named('employcode', text),
  quantity: named('qty', real),
  ...extraDataMembers,
  ...paymentMembers,
  paid: named('paystatus', flag),
  workers: workerEntries,
  /** The parts of a package. */
  subJobs: named('employs', list(record({ code: text, count: real, price: real }))),
})

/** What is left out stays as it is; an empty text clears. */
export const UpdateSaleOrderRequestContent = record({
  orderId,
  ...extraDataMembers,
  afterSaleRemark: named('commentaftersale', text),
})

export const SaleOrderChargeRequestContent = record({ orderId, ...paymentMembers })
