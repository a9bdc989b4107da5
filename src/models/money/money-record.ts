import { named, record, text, type ValueOf } from '#/base/records/record'
import { cents, coded, seconds } from '#/base/records/record-kinds'
import { PayType, TargetType } from './subject'

/** One receipt or payment, as the ledgers and the contracts tell it. */
export const RecordListItem = record({
  payType: named('inout', coded(PayType)),
  targetType: named('type', coded(TargetType)),
  subjectCode: named('typecode', text),
  accountCode: named('accountcode', text),
  amount: named('totalmoney', cents),
  /** What the account held afterwards. */
  balance: cents,
  customerName: named('customername', text),
  auntieName: named('auntiename', text),
  mobile: text,
  /** Who booked it. */
  trueName: named('truename', text),
  comment: text,
  time: named('createtime', seconds),
})
export type RecordListItem = ValueOf<typeof RecordListItem>

/** The same with the names of its subject and account, where the company still has them. */
export interface MoneyRecord extends RecordListItem {
  subjectName?: string
  accountName?: string
}
