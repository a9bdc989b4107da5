import type { SaleStatisticsItem } from '#/models/api/boss/sale-statistics-content'
import type { WorkFeeStatisticsItem } from '#/models/api/boss/work-fee-statistics-content'
import { SaleOrderStatus } from '#/models/values/statuses'

const sum = <Key extends string>(rows: readonly { [K in Key]?: number }[], key: Key) =>
  rows.reduce((total, row) => total + (row[key] ?? 0), 0)

/** Cancelled orders, and those of an unknown status, do not count. */
export function saleTotals(rows: readonly SaleStatisticsItem[]) {
  const counted = rows.filter(({ status }) => status && status !== SaleOrderStatus.canceled)
  const unpaid = counted.filter(({ status }) => status === SaleOrderStatus.unpaid)
  return {
    count: sum(counted, 'count'),
    money: sum(counted, 'amount'),
    unpaidMoney: sum(unpaid, 'amount'),
  }
}

export const workFeeTotals = (rows: readonly WorkFeeStatisticsItem[]): WorkFeeStatisticsItem => ({
  total: sum(rows, 'total'),
  unsetCount: sum(rows, 'unsetCount'),
  amount: sum(rows, 'amount'),
})
