import { integer, named, record, required, text, type ValueOf } from '#/base/records/record'
import { accountNumber, coded } from '#/base/records/record-kinds'
import { StaffRole } from '#/models/company/staff-role'
import { StaffStatus } from '#/models/values/statuses'

const unicode = required(text)

const member = {
  /** What customers read on shared articles and posters. */
  nickname: text,
  name: named('truename', text),
  /** With which they sign in. */
  mobile: accountNumber,
  avatar: text,
  qrcode: text,
  storeId: named('storeid', integer),
  cardId: named('cardid', text),
  remark: named('remarks', text),
  status: coded(StaffStatus),
  role: named('masterstatus', coded(StaffRole)),
  /** How many phone numbers of aunties and of customers they may look at in a day. */
  auntiePhoneMaximum: named('ayinum', integer),
  customerPhoneMaximum: named('customernum', integer),
}

export const StaffInfoRequestContent = record({ unicode })

export const StaffInfoResponseContent = record(member)
export type StaffInfoResponseContent = ValueOf<typeof StaffInfoResponseContent>

export const NewStaffRequestContent = record({ password: text, ...member })

/** Without a password the old one stays. */
export const UpdateStaffRequestContent = record({ unicode, password: text, ...member })
