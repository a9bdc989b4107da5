import { healthApi } from '#/api/health-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { HolderName } from '#/domains/purchases/card-holder'
import { OrderHeading } from '#/domains/purchases/order-heading'
import { featureIcons } from '#/domains/shell/feature-icons'
import { Card } from '#/widgets/frame/card'
import type { IconComponent } from '#/widgets/icons/icon-component'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import Hospital from '~icons/ph/hospital'
import MapPin from '~icons/ph/map-pin'
import Phone from '~icons/ph/phone'

/** The checks that have been paid for, one card for each examinee. */
export function HistoryView() {
  const orders = usePagedList({
    load: ({ page, limit }) => healthApi.histories({ page, limit }),
    keyOf: (_, place) => place,
    on: ['health'],
  })
  return (
    <PagedListView list={orders} gap={8}>
      {({ name, cardId, process, productName, hospitalName, address, phone }) => (
        <Card>
          <OrderHeading state={process === 0 ? '等待处理' : '预约成功'} isDone={process !== 0}>
            <HolderName name={name} cardId={cardId} />
          </OrderHeading>
          <Line icon={featureIcons.health} text={productName} />
          <Line icon={Hospital} text={hospitalName} />
          <div className="text-hint">
            <Line icon={MapPin} text={address} />
            <Line icon={Phone} text={phone} />
          </div>
        </Card>
      )}
    </PagedListView>
  )
}

function Line({ icon: Icon, text }: { icon: IconComponent; text?: string }) {
  if (!text) return null
  return (
    <p className="flex gap-2 pt-1.5">
      <Icon className="mt-0.5 size-4 shrink-0 text-hint" />
      {text}
    </p>
  )
}
