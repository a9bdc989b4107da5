import type { DateRange } from '#/base/dates/date-range'
import { today } from '#/base/dates/dates'
import { equals } from '#/base/equals'
import { useNotifier } from '#/base/state/use-notifier'
import { WorkOrderStatus } from '#/models/values/statuses'
import { countOf } from '#/routes/orders/components/order-status-bar'
import type { WorkOrdersArguments } from '#/routes/orders/routes'
import { useListTab } from '#/routes/orders/use-list-tab'
import { useWorkOrders } from '#/routes/orders/use-orders'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { HorizontalBar } from '#/widgets/controls/horizontal-bar'
import { DateRangeTextBar } from './date-range-text-bar'
import { WorkOrderList } from './work-order-list'

const ofToday = (): DateRange => ({ start: today(), end: today() })

/** Today alone goes on to the next day while the list is open; other days stay. */
const daysOf = (range: DateRange = {}) => (equals(range, ofToday()) ? ofToday : () => range)

/** The appointments of all orders: today's, unless it is told otherwise. */
export function WorkOrderListPage({ preset }: { preset?: WorkOrdersArguments }) {
  const { orders, counts } = useWorkOrders({
    status: preset?.status,
    days: preset ? daysOf(preset.dateRange) : ofToday,
  })
  const range = useNotifier(orders, ({ query }) => query.days?.() ?? {})
  const { query, refresh, search } = useListTab(orders)
  const isOnlyWithoutFee = query.hasWorkFee === false

  function label(status: WorkOrderStatus | undefined) {
    const name = status?.name ?? '全部状态'
    return counts ? `${countOf(counts, status)}\n${name}` : name
  }

  return (
    <>
      <SearchBar hintText="请输入客户手机号姓名地址,阿姨手机号姓名" {...search} />
      <DateRangeTextBar range={range} onChanged={range => refresh({ days: daysOf(range) })} />
      <div className="shrink-0 bg-card py-1.25 pl-2.5">
        <HorizontalBar
          label="状态"
          container="listview"
          choices={[undefined, ...WorkOrderStatus.values]}
          choice={query.status}
          choiceFormat={label}
          onChoiceChanged={status => refresh({ status })}
          trailing={
            <button
              type="button"
              aria-pressed={isOnlyWithoutFee}
              className="min-h-11 shrink-0 border-line border-l px-2.5 active:opacity-60 aria-pressed:font-semibold aria-pressed:text-accent"
              onClick={() => refresh({ hasWorkFee: isOnlyWithoutFee ? undefined : false })}
            >
              未设提成
            </button>
          }
        />
      </div>
      <WorkOrderList orders={orders} onRefresh={refresh} />
    </>
  )
}
