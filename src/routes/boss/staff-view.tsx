import { bossApi } from '#/api/boss-api'
import { Card, CardStack } from '#/widgets/frame/card'
import { EmptyView } from '#/widgets/frame/load-view'
import { periods } from './period'
import { StatisticsView } from './statistics-view'

const statistics = { customers: bossApi.customerStatistics, aunties: bossApi.auntieStatistics }

/** How many customers or aunties each member of staff has entered. */
export function StaffStatisticsView({ of }: { of: keyof typeof statistics }) {
  return (
    <StatisticsView load={statistics[of]} on={[of]} firstPeriod={periods.week} allowInfinity>
      {({ staff }) => (staff.length ? <Counts rows={staff} /> : <EmptyView />)}
    </StatisticsView>
  )
}

function Counts({ rows }: { rows: { staffName?: string; total?: number }[] }) {
  const most = Math.max(1, ...rows.map(({ total = 0 }) => total))
  return (
    <CardStack>
      <Card isFlush>
        <ul className="divide-y divide-line">
          {rows.map(({ staffName, total = 0 }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two people may share a name
            <li key={place} className="flex min-h-12 items-center pr-4 text-base">
              <span className="w-30 shrink-0 text-right">{staffName}</span>
              <span className="min-w-20 shrink-0">
                ：<b className="font-semibold tabular-nums">{total}</b>个
              </span>
              <span className="flex-1">
                <span
                  className="block h-2 rounded-full bg-accent/60"
                  style={{ width: `${(100 * total) / most}%` }}
                />
              </span>
            </li>
          ))}
        </ul>
      </Card>
    </CardStack>
  )
}
