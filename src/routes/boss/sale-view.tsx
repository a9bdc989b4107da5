import type { ReactNode } from 'react'
import { bossApi } from '#/api/boss-api'
import { Card, CardStack } from '#/widgets/frame/card'
import { periods } from './period'
import { StatisticsView } from './statistics-view'
import { saleTotals } from './totals'
import { Yuan } from './yuan'

/** How many orders were sold, for how much, and what of it is still to be paid. */
export function SaleStatisticsView() {
  return (
    <StatisticsView load={bossApi.saleStatistics} on={['orders']} firstPeriod={periods.month}>
      {({ list }) => {
        const { count, money, unpaidMoney } = saleTotals(list)
        return (
          <CardStack>
            <Figure label="订单总数量">
              <b className="font-semibold text-3xl tabular-nums">{count}</b>
            </Figure>
            <Figure label="订单总金额">
              <Yuan amount={money} className="text-3xl text-success" />
            </Figure>
            <Figure label="未收款金额">
              <Yuan amount={unpaidMoney} className="text-3xl text-danger" />
            </Figure>
          </CardStack>
        )
      }}
    </StatisticsView>
  )
}

function Figure({ label, children }: { label: string; children: ReactNode }) {
  return (
    <Card className="flex flex-col items-center gap-1 py-5">
      <h2 className="text-hint">{label}</h2>
      <p>{children}</p>
    </Card>
  )
}
