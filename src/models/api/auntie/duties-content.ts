import { integer, list, named, record, required, text } from '#/base/records/record'
import { day, seconds } from '#/base/records/record-kinds'

/** An auntie with the contract that she works under. */
const duty = {
  unicode: text,
  auntieName: named('username', text),
  customerUnicode: named('customerid', text),
  customerName: named('customername', text),
  contractUnicode: named('contractunicode', text),
  contractCode: named('contractcode', text),
  jobName: named('employname', text),
  /** Who handled the contract. */
  staffName: named('truename', text),
  startTime: named('auntiestime', seconds),
}

export const TodayDutyListRequestContent = record({
  page: required(integer),
  limit: required(integer),
})

const TodayDutyListItem = record(duty)

export const TodayDutyListResponseContent = record({
  total: integer,
  list: list(TodayDutyListItem),
})

/** `day` is how many days ahead to look, 0 for today; the service takes 7 without it. */
export const BirthListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  day: integer,
})

const BirthAuntie = record({ ...duty, birthday: day })

export const BirthListResponseContent = record({ total: integer, list: list(BirthAuntie) })
