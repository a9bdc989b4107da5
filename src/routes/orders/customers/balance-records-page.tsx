import { orderCustomerApi } from '#/api/order-customer-api'
import { format } from '#/base/dates/dates'
import { usePagedList } from '#/common/loading/use-paged-list'
import type { BalanceRecordItem } from '#/models/api/customer/balance-content'
import type { OrderCustomerDetails } from '#/models/api/customer/for-order-content'
import { PayType } from '#/models/money/subject'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import ShieldCheck from '~icons/ph/shield-check-fill'
import { Figure, figureText } from './figure'
import { useAccount } from './use-account'

interface BalanceRecordsProps {
  customer: Pick<OrderCustomerDetails, 'unicode' | 'name'>
  /** Unless it has to be asked for. */
  account?: OrderCustomerDetails
}

/** What a customer has prepaid, and every movement of it. */
export function BalanceRecordsPage({ customer, account }: BalanceRecordsProps) {
  const { unicode: customerId } = customer
  const loaded = useAccount(customerId, account)
  const records = usePagedList({
    load: ({ page, limit }) => orderCustomerApi.balanceRecords({ customerId, page, limit }),
    keyOf: (_, place) => place,
    on: ['balances', 'orders'],
  })
  const title = (
    <span className="block w-[60vw] max-w-full text-center">
      <AutoSizeText>{`${customer.name ?? ''}的消费记录`}</AutoSizeText>
    </span>
  )
  return (
    <Screen header={<AppBar centerTitle title={title} />}>
      <CardStack>
        <LoadView loaded={loaded}>{account => <BalanceCard customer={account} />}</LoadView>
      </CardStack>
      <PagedListView list={records}>{record => <BalanceRecord record={record} />}</PagedListView>
    </Screen>
  )
}

function BalanceCard({ customer }: { customer: OrderCustomerDetails }) {
  return (
    <section className="relative flex flex-col gap-3 overflow-clip rounded-card bg-band p-4 text-white shadow-md">
      <ShieldCheck className="absolute -top-4 -right-4 size-32 opacity-15" />
      <Figure label="余额(元)" value={customer.balance} isLarge />
      <div className="grid grid-cols-2">
        <Figure label="本金剩余(元)" value={customer.cash} />
        <Figure label="赠金剩余(元)" value={customer.giftCash} />
      </div>
    </section>
  )
}

function BalanceRecord({ record }: { record: BalanceRecordItem }) {
  const { payType, amount, comment, time, staffName } = record
  const isReceipt = payType === PayType.receipt
  return (
    <article className="flex flex-col gap-1 border-line border-b bg-card p-3">
      <p className="flex gap-3 font-semibold text-base">
        <span className="min-w-0 flex-1">{comment}</span>
        {payType && (
          <span className={`shrink-0 tabular-nums ${isReceipt ? 'text-warning' : ''}`}>
            {isReceipt ? '+' : '-'}
            {figureText(amount)}
          </span>
        )}
      </p>
      <p className="text-hint text-xs">
        {format(time)} {staffName}
      </p>
    </article>
  )
}
