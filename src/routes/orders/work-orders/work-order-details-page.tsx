import { changes } from '#/api/client/changes'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import type { WorkOrderDetailsWorker } from '#/models/api/order/work-order-content'
import { JobType } from '#/models/values/job-type'
import { WorkOrderStatus } from '#/models/values/statuses'
import { GroupTile, GroupTileContent } from '#/routes/orders/components/group-tile'
import { Tag } from '#/routes/orders/components/tag'
import { timesText } from '#/routes/orders/sale-orders/sale-order'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { PhotoGrid } from '#/widgets/media/photo-grid'
import { hoursText, loadWorkOrderDetails, quantityText, type WorkOrderDetails } from './work-order'
import { WorkOrderActions } from './work-order-actions'
import { WorkOrderDetailsHeader } from './work-order-details-header'
import { WorkerItem } from './worker-item'

/** One appointment, from its dispatch to the customer's rating. */
export function WorkOrderDetailsPage({ args }: RouteProps<'/orders/appointments/details'>) {
  const loaded = useLoad({ load: loadWorkOrderDetails, query: args.serviceNo, on: ['orders'] })
  const { data } = loaded

  /** A step that is stored must not be offered again, whether the details come anew or not. */
  function showStep(changed: WorkOrderDetailsWorker) {
    loaded.change(order => ({
      ...order,
      workers: order.workers.map(worker => (worker.unicode === changed.unicode ? changed : worker)),
    }))
    // The order's own status may have changed with it.
    changes.announce('orders')
  }

  return (
    <Screen
      header={<AppBar centerTitle title="预约记录详情" />}
      footer={data && data.status !== WorkOrderStatus.canceled && <WorkOrderActions order={data} />}
    >
      {data && <WorkOrderDetailsHeader order={data} />}
      <ReloadableView loaded={loaded}>
        {order => (
          <CardStack>
            <JobSection order={order} />
            {order.saleOrder.jobType === JobType.suite && <SuiteSection order={order.saleOrder} />}
            <GroupTile title="派单信息">
              <div className="divide-y divide-line">
                {order.workers.map(worker => (
                  <WorkerItem
                    key={worker.unicode}
                    serviceNo={order.serviceNo}
                    worker={worker}
                    onStepTaken={showStep}
                  />
                ))}
              </div>
              {!order.workers.length && <p className="p-6 text-center text-hint">空空如也~</p>}
            </GroupTile>
            {order.images.length > 0 && (
              <GroupTile title="服务图片">
                <PhotoGrid
                  photos={order.images}
                  className="px-3 py-2"
                  cellClassName="border border-line"
                />
              </GroupTile>
            )}
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}

function JobSection({ order }: { order: WorkOrderDetails }) {
  const tags = (
    <>
      <Tag>{order.jobType?.name.slice(0, 2)}</Tag>
      <Tag tone="blue">{hoursText(order.hours)}</Tag>
    </>
  )
  return (
    <GroupTile title="项目信息">
      <GroupTileContent title="项目名称">{order.jobName ?? '--'}</GroupTileContent>
      <GroupTileContent title="数量" trailing={tags}>
        {quantityText(order)}
      </GroupTileContent>
    </GroupTile>
  )
}

function SuiteSection({ order }: { order: WorkOrderDetails['saleOrder'] }) {
  return (
    <GroupTile title="关联套餐">
      <GroupTileContent title="套餐名称">{order.jobName ?? '--'}</GroupTileContent>
      <GroupTileContent title="剩余/总数">{timesText(order) ?? '--'}</GroupTileContent>
    </GroupTile>
  )
}
