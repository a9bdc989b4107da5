import { financeUtils } from '#/common/reference/finance-utils'
import { type Lists, pagesWithLists } from '#/common/reference/with-lists'
import type { MoneyRecord, RecordListItem } from '#/models/money/money-record'
import { withCode } from '#/models/values/codes'

export const moneyLists = { accounts: financeUtils.accounts, subjects: financeUtils.subjects }

/** Looks up the subject and the account of a receipt or payment. */
export const moneyRecord = (
  item: RecordListItem,
  { accounts, subjects }: Lists<typeof moneyLists>,
): MoneyRecord => ({
  ...item,
  accountName: withCode(accounts, item.accountCode)?.name,
  subjectName: withCode(subjects, item.subjectCode)?.name,
})

/** The same for a page of a ledger. */
export const ledgerPage = pagesWithLists(moneyLists, moneyRecord)

/**
 * Records have no identifier, and their places shift with each booking. The balance tells apart
 * even two equal bookings of the same second.
 */
export function recordKey(record: MoneyRecord, place: number) {
  const { time, accountCode, amount, balance } = record
  return time && balance !== undefined ? [+time, accountCode, amount, balance].join() : place
}
