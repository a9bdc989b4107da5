import { flag, integer, list, record, text, type ValueOf } from '#/base/records/record'
import { day, seconds } from '#/base/records/record-kinds'

export const ViewPhoneRequestContent = record({
  usertype: integer,
  familyid: integer,
  addressid: integer,
  usercode: text,
  /** Asks for the person's emergency number. */
  urgent: flag,
})

export const ViewPhoneResponseContent = record({ phone: text })

/** The first and the last day. */
export const ViewPhoneLogListRequestContent = record({ starttime: day, endtime: day })

const ViewPhoneLogItem = record({
  /** 0 is an auntie, anything else a customer. */
  viewtype: integer,
  unicode: text,
  usercode: text,
  username: text,
  viewstatus: integer,
  /** Who looked. */
  truename: text,
  createtime: seconds,
})
export type ViewPhoneLogItem = ValueOf<typeof ViewPhoneLogItem>

export const ViewPhoneLogListResponseContent = record({ list: list(ViewPhoneLogItem) })
