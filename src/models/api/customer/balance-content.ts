import {
  integer,
  list,
  named,
  real,
  record,
  required,
  text,
  type ValueOf,
} from '#/base/records/record'
import { coded, looseReal, seconds } from '#/base/records/record-kinds'
import { PayType } from '#/models/money/subject'

// All money here is yuan, and never below 0: `payType` gives the direction.

const payType = named('inout', coded(PayType))

const BalanceRecordItem = record({
  payType,
  staffName: named('truename', text),
  amount: named('totalmoney', looseReal),
  comment: text,
  time: named('createtime', seconds),
})
export type BalanceRecordItem = ValueOf<typeof BalanceRecordItem>

export const BalanceRecordsResponseContent = record({
  total: integer,
  list: required(list(BalanceRecordItem)),
})

export const PayRequestContent = record({
  customerUnicode: named('customerid', required(text)),
  payType,
  /** Where the money of a top-up has arrived. */
  accountCode: named('accountcode', text),
  amount: named('cash', real),
  giftAmount: named('giftcash', real),
  remark: named('commentpay', text),
})
