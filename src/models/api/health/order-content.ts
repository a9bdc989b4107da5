import { integer, list, named, record, required, text } from '#/base/records/record'
import { codes, day } from '#/base/records/record-kinds'

export const PreorderRequestContent = record({
  productCode: named('inspectcode', required(text)),
  auntieCodes: named('auntie', required(codes)),
  hospitalId: named('areaid', required(integer)),
  date: named('maketime', required(day)),
})

export const HistoryListRequestContent = record({
  page: required(integer),
  limit: required(integer),
})

/** One examinee of a paid order. */
const HistoryListItem = record({
  name: named('username', text),
  cardId: named('cardid', text),
  productName: named('inspectname', text),
  hospitalName: named('hospitalname', text),
  address: text,
  phone: text,
  /** 0 until the hospital has made the appointment. */
  process: integer,
})

export const HistoryListResponseContent = record({
  total: integer,
  list: required(list(HistoryListItem)),
})
