import { flag, integer, list, named, record, text, type ValueOf } from '#/base/records/record'
import { day, seconds } from '#/base/records/record-kinds'

export const ViewPhoneRequestContent = record({
  userType: named('usertype', integer),
  familyId: named('familyid', integer),
  addressId: named('addressid', integer),
  unicode: named('usercode', text),
  /** Asks for the person's emergency number. */
  urgent: flag,
})

export const ViewPhoneResponseContent = record({ phone: text })

/** The first and the last day. */
export const ViewPhoneLogListRequestContent = record({
  start: named('starttime', day),
  end: named('endtime', day),
})

const ViewPhoneLogItem = record({
  /** 0 is an auntie, anything else a customer. */
  viewType: named('viewtype', integer),
  unicode: text,
  code: named('usercode', text),
  name: named('username', text),
  viewStatus: named('viewstatus', integer),
  /** Who looked. */
  staffName: named('truename', text),
  time: named('createtime', seconds),
})
export type ViewPhoneLogItem = ValueOf<typeof ViewPhoneLogItem>

export const ViewPhoneLogListResponseContent = record({ list: list(ViewPhoneLogItem) })
