/*
 * Describes the request that creates a contract or saves an existing one, and its answer. The
 * spread terms are the same members that the details answer, so a term added there is loaded and
 * saved alike.
 */
import { integer, named, record, text, type ValueOf } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'
import { contractTerms } from './details-content'

/** Amounts are whole yuan. */
export const SaveContractRequestContent = record({
  /** None for a new one. */
  unicode: text,
  customerUnicode: named('customerid', text),
  customerName: named('customername', text),
  customerMobile: named('customermobile', text),
  jobCode: named('employ', text),
  beginTime: named('stime', day),
  endTime: named('etime', day),
  auntieUnicode: named('auntieunicode', text),
  customerServiceFee: named('agencyfee', integer),
  auntieServiceFee: named('auntieagencyfee', integer),
  auntieSalary: named('wages', integer),
  ...contractTerms,
  remark: text,
})
export type SaveContractRequestContent = ValueOf<typeof SaveContractRequestContent>

/**
 * For a new contract this is where its `unicode` is first learned, as the request had none to
 * send.
 */
export const SaveContractResponseContent = record({ unicode: text })
