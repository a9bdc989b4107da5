import { toStringAsFloorGood } from '#/base/numbers'
import type { HomeContent } from './home-data'

interface StatisticsCardProps {
  statistics: HomeContent['saleStatistics']
}

export function StatisticsCard({ statistics }: StatisticsCardProps) {
  const cells = [
    ['当月订单量', statistics?.orderCountMonth],
    ['当日订单量', statistics?.orderCountDay],
    ['当日销售额', statistics?.orderAmountDay],
  ] as const
  return (
    <section className="flex divide-x divide-line rounded-[10px] bg-card py-3">
      {cells.map(([title, value = 0]) => (
        <div key={title} className="flex flex-1 flex-col items-center gap-0.5 text-hint text-xs">
          <span className="font-medium text-body text-xl tabular-nums">
            {toStringAsFloorGood(value)}
          </span>
          {title}
        </div>
      ))}
    </section>
  )
}
