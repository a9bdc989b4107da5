import { certificateApi } from '#/api/certificate-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { pushPage } from '#/common/navigation/navigator'
import { HolderLine } from '#/domains/purchases/card-holder'
import { TimeText } from '#/widgets/controls/time-text'
import { Card } from '#/widgets/frame/card'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { CertificateHeading } from './certificate-heading'
import { OrderDetailsRoute } from './order-details-route'

export function OrderListView() {
  const orders = usePagedList({
    load: ({ page, limit }) => certificateApi.orders({ page, limit }),
    keyOf: ({ orderNo }) => orderNo,
    on: ['certificates'],
  })
  return (
    <PagedListView list={orders} gap={8}>
      {order => (
        <Card
          className="block"
          onPressed={() => pushPage(<OrderDetailsRoute orderNo={order.orderNo} />)}
        >
          <CertificateHeading order={order} />
          {order.students.map(student => (
            <span key={student.studentId} className="flex border-line border-b">
              <HolderLine {...student} />
            </span>
          ))}
          <span className="block pt-2 text-right text-hint">
            <TimeText time={order.createTime} />
          </span>
        </Card>
      )}
    </PagedListView>
  )
}
