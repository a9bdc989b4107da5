import { bossApi } from '#/api/boss-api'
import type { WorkFeeStatisticsItem } from '#/models/api/boss/work-fee-statistics-content'
import { Card, CardStack } from '#/widgets/frame/card'
import { EmptyView } from '#/widgets/frame/load-view'
import { CardList } from '#/widgets/lists/card-list'
import { periods } from './period'
import { StatisticsView } from './statistics-view'
import { workFeeTotals } from './totals'
import { Yuan } from './yuan'

/** The commission of each service worker, below that of all. */
export function WorkFeeStatisticsView() {
  return (
    <StatisticsView load={bossApi.workFeeStatistics} on={['orders']} firstPeriod={periods.month}>
      {({ list }) => (list.length ? <Commissions rows={list} /> : <EmptyView />)}
    </StatisticsView>
  )
}

function Commissions({ rows }: { rows: WorkFeeStatisticsItem[] }) {
  return (
    <div className="shrink-0">
      <div className="sticky top-0 z-1 border-line border-b bg-page">
        <CardStack>
          <CommissionCard row={{ ...workFeeTotals(rows), staffName: '总提成金额' }} isSummary />
        </CardStack>
      </div>
      <CardList rows={rows}>{row => <CommissionCard row={row} />}</CardList>
    </div>
  )
}

function CommissionCard({ row, isSummary }: { row: WorkFeeStatisticsItem; isSummary?: boolean }) {
  const { staffName, amount, total = 0, unsetCount = 0 } = row
  return (
    <Card>
      <p className="flex flex-wrap items-baseline justify-between border-line border-b pb-2">
        <span className="font-medium text-base">{staffName}：</span>
        <Yuan amount={amount} className={`text-warning ${isSummary ? 'text-2xl' : 'text-lg'}`} />
      </p>
      <p className="flex justify-between gap-2 pt-2 text-hint">
        <span>
          总单数：<b className="font-semibold text-success">{total}</b>个
        </span>
        <span>
          未设提成单数：<b className="font-semibold text-danger">{unsetCount}</b>个
        </span>
      </p>
    </Card>
  )
}
