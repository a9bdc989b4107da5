import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

export const revisitTypes = { customer: 0, auntie: 1 }

/** So many days after the service began; 1 is that day itself. */
const dayType = named('daytype', integer)

/** The contract that a visit is about. */
const subject = {
  contractCode: named('contractcode', text),
  contractUnicode: named('contractunicode', text),
  jobName: named('employname', text),
  auntieName: named('username', text),
  customerName: named('customername', text),
}

export const UnrevisitListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  dayType,
})

const Unrevisit = record({
  /** Only where an auntie is to be visited. */
  contractAuntieId: named('contractauntieid', integer),
  ...subject,
  /** Of her service, or of the customer's contract. */
  start: named('stime', seconds),
  end: named('etime', seconds),
  /** The same as the start before the first visit. */
  lastVisit: named('infomonthtime', seconds),
})
export type Unrevisit = ValueOf<typeof Unrevisit>

export const UnrevisitListResponseContent = record({ total: integer, list: list(Unrevisit) })

export const RevisitListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  type: integer,
})

const Revisit = record({
  ...subject,
  typeName: named('infotypename', text),
  comment: text,
  createTime: named('createtime', seconds),
  staffName: named('truename', text),
})
export type Revisit = ValueOf<typeof Revisit>

export const RevisitListResponseContent = record({ total: integer, list: list(Revisit) })

/** Names one of the two: an auntie's time on a contract, or a customer's contract. */
export const NewRevisitRequestContent = record({
  contractAuntieId: named('contractauntieid', integer),
  contractUnicode: named('contractunicode', text),
  dayType,
  comment: text,
})
