/*
 * Describes the exchanges about the wallet: its balance, its records page by page, the accounts it
 * pays out to, and a withdrawal. A withdrawal names its account by the `code` that the account
 * list brings.
 */
import { integer, list, named, real, record, required, text } from '#/base/records/record'
import { cents, coded } from '#/base/records/record-kinds'
import { CashOutAccount } from '#/models/money/cash-out-account'
import { RecordListItem } from '#/models/money/money-record'
import { PayType } from '#/models/money/subject'

export const WalletResponseContent = record({ balance: cents })

export const RecordListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  /** Without it both directions. */
  payType: named('inout', coded(PayType)),
})

export const RecordListResponseContent = record({
  total: integer,
  list: required(list(RecordListItem)),
})

/**
 * Unlike the list of records, this one is not `required`, so it may be missing.
 */
export const AccountListResponseContent = record({ list: list(CashOutAccount) })

export const WithdrawRequestContent = record({
  accountCode: named('accountcode', required(text)),
  /** Yuan, although the balance comes in cents. */
  amount: named('totalmoney', required(real)),
})
