import { integer, list, named, record, required, text } from '#/base/records/record'
import { codes, day } from '#/base/records/record-kinds'

export const PreorderRequestContent = record({
  inspectcode: required(text),
  auntie: required(codes),
  areaid: required(integer),
  maketime: required(day),
})

export const HistoryListRequestContent = record({
  page: required(integer),
  limit: required(integer),
})

/** One examinee of a paid order. */
const HistoryListItem = record({
  name: named('username', text),
  cardId: named('cardid', text),
  inspectname: text,
  hospitalname: text,
  address: text,
  phone: text,
  /** 0 until the hospital has made the appointment. */
  process: integer,
})

export const HistoryListResponseContent = record({
  total: integer,
  list: required(list(HistoryListItem)),
})
