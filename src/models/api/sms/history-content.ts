/*
 * Lists the messages sent so far, page by page, and reads one of them with its receivers. The `id`
 * of a listed item is what the details request sends, under the same key `smsid`.
 */
import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

export const SmsListRequestContent = record({ page: required(integer), limit: required(integer) })

/**
 * Common to the list and the details. Whom it was for and how many were reached is read only in
 * the list.
 */
const campaign = {
  id: named('smsid', integer),
  content: named('smsinfo', text),
  /** How many it was sent to. */
  receiverCount: named('sumnum', integer),
  createTime: named('createtime', seconds),
}

const SmsListItem = record({
  ...campaign,
  /** 0 for customers, anything else for aunties. */
  type: named('typeid', integer),
  successCount: named('succesnum', integer),
  smsNumber: named('smsnumber', integer),
})

export const SmsListResponseContent = record({ total: integer, list: required(list(SmsListItem)) })

export const SmsDetailsRequestContent = record({ id: named('smsid', integer) })

const SmsDetailsReceiver = record({
  name: named('username', text),
  avatar: text,
  mobile: text,
  /** 0 as long as the message has not been sent. */
  status: integer,
  createTime: named('createtime', seconds),
})
export type SmsDetailsReceiver = ValueOf<typeof SmsDetailsReceiver>

/**
 * Each receiver has a status of its own, so one sending can hold both sent and waiting messages.
 */
export const SmsDetailsResponseContent = record({
  ...campaign,
  receivers: named('sendlist', required(list(SmsDetailsReceiver))),
})
