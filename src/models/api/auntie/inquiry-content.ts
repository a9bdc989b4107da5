import {
  flag,
  integer,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
} from '#/base/records/record'
import { day, seconds } from '#/base/records/record-kinds'

/** The service takes her name and number from her record. */
export const InquireRequestContent = record({
  unicode: required(text),
  userType: named('usertype', integer),
  /** Whether it started by itself; else the user asked for it. */
  isAutomatic: named('inquiretype', flag),
})

const answerMembers = { message: named('msg', text), inquireTime: seconds }

export const IdentityInquireResponseContent = record({
  /** 1 when name and number belong together. */
  cardIdStatus: named('cardidstatus', integer),
  ...answerMembers,
})
export type IdentityInquireResponseContent = ValueOf<typeof IdentityInquireResponseContent>

/** A judgement that somebody does not comply with. */
const LaolaiRecord = record({
  name: named('iname', text),
  /** Who gave the judgement, and its number. */
  gistUnit: text,
  gistId: text,
  areaName: text,
  /** How far it has been carried out. */
  performance: text,
  caseCode: text,
  courtName: text,
  disruptTypeName: text,
  duty: text,
  regDate: day,
  publishDate: day,
})
export type LaolaiRecord = ValueOf<typeof LaolaiRecord>

export const LaolaiInquireResponseContent = record({
  /** 1 when the courts know nothing of her, 2 when they have records. */
  creditCode: named('creditcode', integer),
  ...answerMembers,
  count: integer,
  list: list(LaolaiRecord),
})
export type LaolaiInquireResponseContent = ValueOf<typeof LaolaiInquireResponseContent>
