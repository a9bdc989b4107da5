import {
  integer,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { coded, codes, looseInteger, seconds } from '#/base/records/record-kinds'
import { CustomerStatus, UrgentStatus } from '#/models/values/statuses'

/** Whatever is left out filters nothing. */
export const QueryRequestContent = record({
  page: required(integer),
  limit: required(integer),
  /** "updatetime" or "createtime". */
  sortType: named('sorttype', text),
  /** Part of a name or of a mobile number. */
  keyword: text,
  jobCodes: named('employ', codes),
  adminUnicode: named('adminunicode', text),
  customerStatus: named('customerstatus', coded(CustomerStatus)),
  tagCodes: named('tagcode', codes),
  /** 1 for everybody who is urgent. */
  urgentStatus: named('urgentstatus', integer),
})
export type QueryOptions = ValueOf<typeof QueryRequestContent>

const status = withDefault(coded(CustomerStatus, looseInteger), CustomerStatus.awaiting)

/** Named as the screens know a `Customer`, whose source and tags have yet to be looked up. */
const ListedCustomer = record({
  unicode: named('id', required(text)),
  code: named('customercode', text),
  name: named('customername', text),
  jobNames: named('employ', codes),
  tagCodes: named('tagcode', codes),
  remark: text,
  status: named('customerstatus', status),
  sourceName: named('sourcename', text),
  address: text,
  urgent: named('urgentstatus', coded(UrgentStatus)),
  mobile: named('mobileshow', text),
  emergencyMobile: named('mobilebakshow', text),
  staffName: named('truename', text),
  lastUpdateTime: named('updatetime', seconds),
})
export type ListedCustomer = ValueOf<typeof ListedCustomer>

/** How many of those who were asked for have a status. */
const QuerySummary = record({ status: named('key', status), count: named('doc_count', integer) })
export type QuerySummary = ValueOf<typeof QuerySummary>

export const QueryResponseContent = record({
  total: integer,
  list: list(ListedCustomer),
  statusCounts: named('statuscount', list(QuerySummary)),
})
