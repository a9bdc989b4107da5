/*
 * Describes the search for members of staff and its answer, whose rows join a person's store,
 * status and role with the limits on viewing phone numbers and the use made of them.
 */
import { flag, integer, list, named, record, text, withDefault } from '#/base/records/record'
import { coded, seconds } from '#/base/records/record-kinds'
import { StaffRole } from '#/models/company/staff-role'
import { StaffStatus } from '#/models/values/statuses'

/** `isWorker` asks for service workers alone, or for all others. */
export const QueryStaffRequestContent = record({
  keywords: text,
  isWorker: named('usertype', flag),
})

/**
 * Only `unicode` has a default. The maxima and the viewed counts may each be undefined, so check
 * both before comparing them, as in 20 allowed and 5 viewed.
 */
const QueryStaffItem = record({
  unicode: withDefault(text, ''),
  name: named('truename', text),
  mobile: text,
  storeId: named('storeid', integer),
  storeName: named('storename', text),
  loginTime: named('logintime', seconds),
  createTime: named('createtime', seconds),
  status: coded(StaffStatus),
  role: named('masterstatus', coded(StaffRole)),
  auntiePhoneMaximum: named('ayinum', integer),
  auntiePhoneViewed: named('ayiusecount', integer),
  customerPhoneMaximum: named('customernum', integer),
  customerPhoneViewed: named('customerusecount', integer),
  isBindingWX: named('bindweixin', flag),
})

export const QueryStaffResponseContent = record({ list: list(QueryStaffItem) })
