import { toStringAsGood } from '#/base/numbers'
import { showToast } from '#/common/navigation/toast'
import { type Crew, feeOf, isLeader } from '#/models/orders/crew'
import { periodText } from '#/models/orders/sale-order-period-type'
import { GroupTile, GroupTileContent } from '#/routes/orders/components/group-tile'
import { serviceTimeText } from '#/routes/orders/components/service-time'
import { Tag } from '#/routes/orders/components/tag'
import { LeaderFlag } from '#/routes/orders/crew/leader-flag'
import type { SaleOrderDetails } from '#/routes/orders/sale-orders/sale-order-details'
import {
  loadSaleOrderPeriods,
  type SaleOrderPeriod,
} from '#/routes/orders/sale-orders/sale-order-period'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showSaleOrderPeriod } from './sale-order-period-page'

interface PeriodsSectionProps {
  order: SaleOrderDetails
  periods: readonly SaleOrderPeriod[]
}

/** The rules among an order's details. A tap on one opens it. */
export function PeriodsSection({ order, periods }: PeriodsSectionProps) {
  /** Whoever changes one commission sends the whole crew: it has to be the present one. */
  async function open({ id }: SaleOrderPeriod) {
    const stored = await runWithOverlay('加载中...', loadSaleOrderPeriods(order.id))
    const period = stored?.find(period => period.id === id)
    if (period) await showSaleOrderPeriod({ order, job: period.job, period })
    else if (stored) showToast('此自动预约已被删除')
  }

  return (
    <GroupTile title="自动预约信息">
      <div className="divide-y divide-line">
        {periods.map(period => (
          <PeriodItem key={period.id} period={period} onPressed={() => open(period)} />
        ))}
      </div>
    </GroupTile>
  )
}

const statusTones = { 0: 'grey', 1: 'blue', 2: 'orange', 10: 'green' } as const

function PeriodItem({ period, onPressed }: { period: SaleOrderPeriod; onPressed: () => void }) {
  const { job, status, crew } = period
  return (
    <button type="button" className="block w-full active:bg-hint/10" onClick={onPressed}>
      <GroupTileContent
        title="服务项目"
        trailing={status && <Tag tone={statusTones[status.code]}>{status.name}</Tag>}
      >
        {job.name}
      </GroupTileContent>
      <GroupTileContent title="数量">
        {period.jobCount}
        {job.unit?.name}
      </GroupTileContent>
      <GroupTileContent title="周期">{periodText(period)}</GroupTileContent>
      <GroupTileContent title="提前派单通知">{period.notifyDay ?? 3}天</GroupTileContent>
      <GroupTileContent title="首次服务时间">{serviceTimeText(period.startTime)}</GroupTileContent>
      <GroupTileContent title="上次服务时间">
        {serviceTimeText(period.lastTime) ?? '--'}
      </GroupTileContent>
      <GroupTileContent title="下次服务时间">
        {serviceTimeText(period.nextTime) ?? '--'}
      </GroupTileContent>
      {crew.workers.length > 0 && (
        <GroupTileContent title="服务人员">
          <Workers crew={crew} />
        </GroupTileContent>
      )}
    </button>
  )
}

function Workers({ crew }: { crew: Crew }) {
  return crew.workers.map(staff => {
    const fee = toStringAsGood(feeOf(crew, staff), 0)
    return (
      <span key={staff.unicode} className="block">
        {isLeader(crew, staff) && <LeaderFlag isLeader />}
        {staff.name}
        {fee && ` 提成：${fee}元`}
      </span>
    )
  })
}
