import { toStringAsFloorGood } from '#/base/numbers'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { Card } from '#/widgets/frame/card'
import type { HomeContent } from './home-data'

interface StatisticsCardProps {
  statistics: HomeContent['saleStatistics']
  onRetry?: () => void
}

export function StatisticsCard({ statistics, onRetry }: StatisticsCardProps) {
  const cells = [
    ['当月订单量', statistics?.orderCountMonth],
    ['当日订单量', statistics?.orderCountDay],
    ['当日销售额', statistics?.orderAmountDay],
  ] as const
  return (
    <Card
      isFlush
      className="flex divide-x divide-line py-3"
      onPressed={statistics ? undefined : onRetry}
    >
      {cells.map(([title, value = 0]) => (
        <div key={title} className="min-w-0 flex-1 px-1 text-center text-hint text-xs">
          <div className="font-medium text-body text-xl leading-8 tabular-nums">
            <AutoSizeText>{statistics ? toStringAsFloorGood(value) : '--'}</AutoSizeText>
          </div>
          {title}
        </div>
      ))}
    </Card>
  )
}
