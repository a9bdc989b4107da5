import { financeUtils } from '#/common/reference/finance-utils'
import type { MoneyRecord, RecordListItem } from '#/models/money/money-record'
import { withCode } from '#/models/values/codes'

/** Looks up the subjects and accounts of receipts and payments. */
export async function withNames(items: readonly RecordListItem[] = []): Promise<MoneyRecord[]> {
  if (!items.length) return []
  const accounts = await financeUtils.accounts()
  const subjects = await financeUtils.subjects()
  return items.map(item => ({
    ...item,
    accountName: withCode(accounts, item.accountCode)?.name,
    subjectName: withCode(subjects, item.subjectCode)?.name,
  }))
}

/** A page of a ledger, for a `PagedList`. */
export async function namedPage({ total, list }: { total?: number; list?: RecordListItem[] }) {
  return { total, list: await withNames(list) }
}

/**
 * Records have no identifier, and their places shift with each booking. The balance tells apart
 * even two equal bookings of the same second.
 */
export function recordKey(record: MoneyRecord, place: number) {
  const { time, accountCode, amount, balance } = record
  return time && balance !== undefined ? [+time, accountCode, amount, balance].join() : place
}
