import { chinaTime } from '#/base/records/china-time'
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
import { coded, codes, seconds } from '#/base/records/record-kinds'
import { ContractStatus } from '#/models/values/statuses'

export const CustomerContractListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  customerUnicode: named('customerid', text),
  keywords: named('keyword', text),
  jobCodes: named('employ', codes),
  /** "expiretime" or "createtime". */
  sortType: named('sorttype', text),
})

/** An auntie's time on a contract, as list and details both tell it. Amounts are whole yuan. */
export const listedAuntie = {
  id: named('contractauntieid', integer),
  unicode: named('auntieunicode', text),
  name: named('username', text),
  serviceFee: named('auntieagencyfee', integer),
  /** For a month. */
  salary: named('wages', integer),
  beginTime: named('stime', chinaTime),
  endTime: named('etime', chinaTime),
  payableSalary: named('payable', integer),
  paidSalary: named('payment', integer),
}

const CustomerContractAuntieListItem = record(listedAuntie)
export type CustomerContractAuntieListItem = ValueOf<typeof CustomerContractAuntieListItem>

/** What list and details both tell of a contract. */
export const listedContract = {
  code: named('contractcode', text),
  customerUnicode: named('customerid', text),
  customerName: named('customername', text),
  jobCode: named('employ', text),
  jobName: named('employname', text),
  /** What the customer and the auntie pay to the company, in whole yuan. */
  customerServiceFee: named('agencyfee', integer),
  auntieServiceFee: named('auntieagencyfee', integer),
  beginTime: named('stime', chinaTime),
  endTime: named('etime', chinaTime),
  status: coded(ContractStatus),
  remark: text,
  /** Who entered it. */
  staffName: named('truename', text),
  createTime: named('createtime', seconds),
}

const CustomerContractListItem = record({
  unicode: required(text),
  ...listedContract,
  aunties: named('auntielist', withDefault(list(CustomerContractAuntieListItem), [])),
})
export type CustomerContractListItem = ValueOf<typeof CustomerContractListItem>

export const CustomerContractListResponseContent = record({
  total: integer,
  list: withDefault(list(CustomerContractListItem), []),
})
