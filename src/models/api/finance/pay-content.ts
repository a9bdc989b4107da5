import { integer, named, real, record, text, type ValueOf } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { PayType, TargetType } from '#/models/money/subject'

export const PayRequestContent = record({
  subjectCode: named('typecode', text),
  accountCode: named('accountcode', text),
  /** Yuan, although the ledgers answer in cents. */
  amount: named('totalmoney', real),
  payType: named('inout', coded(PayType)),
  targetType: named('type', coded(TargetType)),
  customerUnicode: named('customerid', text),
  auntieUnicode: named('unicode', text),
  mobile: text,
  contractUnicode: named('contractunicode', text),
  contractAuntieId: named('contractauntieid', integer),
  remark: named('comment', text),
})
export type PayRequestContent = ValueOf<typeof PayRequestContent>
