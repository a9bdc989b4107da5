/*
 * Describes the requests that act on an existing contract: naming it, aborting it, changing its
 * auntie and updating an auntie's time on it.
 */
import { integer, named, real, record, required, text } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'

export const ContractRequestContent = record({ unicode: required(text) })

export const AbortRequestContent = record({
  unicode: required(text),
  reason: named('cancelreson', text),
  /** Yuan, although the details answer it in cents. */
  refundAmount: named('totalmoney', real),
  remark: named('cancelcomment', text),
})

export const ChangeAuntieRequestContent = record({
  unicode: required(text),
  beginTime: named('stime', day),
  endTime: named('etime', day),
  auntieUnicode: named('auntieunicode', text),
  serviceFee: named('auntieagencyfee', integer),
  salary: named('wages', integer),
  workDays: named('workdays', integer),
})

/**
 * `unicode` on the wire is the contract's code, not the auntie's. Her time on it is picked by
 * `contractauntieid`, since a contract can list several aunties.
 */
export const UpdateAuntieRequestContent = record({
  contractUnicode: named('unicode', required(text)),
  auntieId: named('contractauntieid', integer),
  beginTime: named('stime', day),
  endTime: named('etime', day),
  payableSalary: named('payable', integer),
  paidSalary: named('payment', integer),
})
