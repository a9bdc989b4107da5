import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { looseReal, seconds } from '#/base/records/record-kinds'

export const Query4OrderRequestContent = record({
  page: required(integer),
  limit: required(integer),
  /** "createtime" or "lastbuytime". */
  sortType: named('sorttype', text),
  keyword: text,
  mobile: text,
})

const customerMembers = {
  avatar: text,
  name: named('customername', text),
  address: text,
  /** Yuan, as all money here. */
  balance: looseReal,
  remark: text,
}

/** A customer as the orders know one. The numbers may have stars in them. */
const OrderCustomer = record({
  ...customerMembers,
  unicode: named('id', required(text)),
  mobile: named('mobileshow', text),
  emergencyMobile: named('mobilebakshow', text),
})
export type OrderCustomer = ValueOf<typeof OrderCustomer>

export const Query4OrderResponseContent = record({ total: integer, list: list(OrderCustomer) })

export const Details4OrderRequestContent = record({ id: required(text) })

export const Details4OrderResponseContent = record({
  ...customerMembers,
  customerCode: named('customercode', text),
  provinceId: named('provinceid', integer),
  cityId: named('cityid', integer),
  districtId: named('areaid', integer),
  longitude: named('geolng', looseReal),
  latitude: named('geolat', looseReal),
  mobile: text,
  emergencyMobile: named('mobilebak', text),
  storeName: named('storename', text),
  /** What is left of the principal and of the gift money. */
  cash: looseReal,
  giftCash: named('giftcash', looseReal),
  /** What was spent, in how many purchases, and how many visits were made. */
  totalSum: named('totalsum', looseReal),
  totalTimes: named('totaltimes', integer),
  servedTimes: named('servedtimes', integer),
  createTime: named('createtime', seconds),
  lastBuyTime: named('lastbuytime', seconds),
})
export type OrderCustomerDetails = ValueOf<typeof Details4OrderResponseContent> & {
  unicode: string
}
