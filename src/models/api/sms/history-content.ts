import { integer, list, record, required, text, type ValueOf } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

export const SmsListRequestContent = record({ page: required(integer), limit: required(integer) })

const campaign = {
  smsid: integer,
  smsinfo: text,
  /** How many it was sent to. */
  sumnum: integer,
  createtime: seconds,
}

const SmsListItem = record({
  ...campaign,
  /** 0 for customers, anything else for aunties. */
  typeid: integer,
  succesnum: integer,
  smsnumber: integer,
})

export const SmsListResponseContent = record({ total: integer, list: required(list(SmsListItem)) })

export const SmsDetailsRequestContent = record({ smsid: integer })

const SmsDetailsReceiver = record({
  username: text,
  avatar: text,
  mobile: text,
  /** 0 as long as the message has not been sent. */
  status: integer,
  createtime: seconds,
})
export type SmsDetailsReceiver = ValueOf<typeof SmsDetailsReceiver>

export const SmsDetailsResponseContent = record({
  ...campaign,
  sendlist: required(list(SmsDetailsReceiver)),
})
