import { integer, list, real, record, required, text } from '#/base/record'
import { cents, coded } from '#/base/record-kinds'
import { CashOutAccount } from '#/models/cash-out-account'
import { RecordListItem } from '#/models/money-record'
import { PayType } from '#/models/subject'

export const WalletResponseContent = record({ balance: cents })

export const RecordListRequestContent = record({
  page: integer,
  limit: integer,
  /** Without it both directions. */
  inout: coded(PayType),
})

export const RecordListResponseContent = record({
  total: integer,
  list: required(list(RecordListItem)),
})

export const AccountListResponseContent = record({ list: list(CashOutAccount) })

export const WithdrawRequestContent = record({
  accountcode: required(text),
  /** Yuan, although the balance comes in cents. */
  totalmoney: required(real),
})
