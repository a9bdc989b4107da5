import { orderApi } from '#/api/order-api'
import { format, formatHm } from '#/base/dates/dates'
import { toStringAsGood } from '#/base/numbers'
import { pushDialog } from '#/common/navigation/navigator'
import { JobType } from '#/models/values/job-type'
import { CopyLink } from '#/routes/orders/components/copy-link'
import { GroupTile, GroupTileContent } from '#/routes/orders/components/group-tile'
import { editNote, serviceRemindNote } from '#/routes/orders/components/note-page'
import { Tag } from '#/routes/orders/components/tag'
import { TitledDialog } from '#/routes/orders/components/titled-dialog'
import { EmptyView } from '#/widgets/frame/load-view'
import { isOver, timesText } from './sale-order'
import type { SaleOrderDetails } from './sale-order-details'

interface SectionProps {
  order: SaleOrderDetails
}

export const yuanText = (amount: number | undefined) => `${toStringAsGood(amount, 2) ?? '--'} 元`

export function ServiceSection({ order }: SectionProps) {
  const { id: orderId, serviceTime, serviceEndTime } = order
  const load = () => orderApi.saleOrderDetails({ orderId })

  function editServiceRemind() {
    void editNote({
      ...serviceRemindNote,
      title: '修改项目订单-服务提醒',
      load: () => load().then(({ serviceRemind: note }) => ({ note })),
      save: serviceRemind => orderApi.updateSaleOrder({ orderId, serviceRemind }),
    })
  }

  function editAfterSaleRemark() {
    void editNote({
      title: '售后备注',
      heading: '售后备注',
      hintText: '请输入售后备注',
      load: () => load().then(({ afterSaleRemark: note }) => ({ note })),
      save: afterSaleRemark => orderApi.updateSaleOrder({ orderId, afterSaleRemark }),
    })
  }

  return (
    <GroupTile title="服务信息">
      {serviceTime && (
        <GroupTileContent title="自主预约时间">
          {format(serviceTime, 'yyyy-MM-dd E HH:mm')}
          {serviceEndTime && `-${formatHm(serviceEndTime)}`}
        </GroupTileContent>
      )}
      <GroupTileContent title="客户购买备注">{order.comment || '无'}</GroupTileContent>
      <GroupTileContent title="服务提醒" onPressed={isOver(order) ? undefined : editServiceRemind}>
        {order.serviceRemind || '无'}
      </GroupTileContent>
      <GroupTileContent title="售后备注" onPressed={editAfterSaleRemark}>
        {order.afterSaleRemark || '无'}
      </GroupTileContent>
    </GroupTile>
  )
}

export function JobSection({ order }: SectionProps) {
  const { duration = 0 } = order.job
  const showSubJobs = () => pushDialog(<SaleOrderDetailsSubJobs order={order} />)
  return (
    <GroupTile title="项目信息">
      <GroupTileContent title="项目名称">{order.job.name}</GroupTileContent>
      <GroupTileContent
        title="数量"
        trailing={
          <>
            <Tag>{order.jobType?.name}</Tag>
            {duration > 0 && <Tag>{`${toStringAsGood(duration, 1)}小时`}</Tag>}
          </>
        }
        onPressed={order.jobType === JobType.suite ? showSubJobs : undefined}
      >
        {timesText(order) ?? '--'}
        {order.unit?.name}
      </GroupTileContent>
    </GroupTile>
  )
}

function SaleOrderDetailsSubJobs({ order }: SectionProps) {
  return (
    <TitledDialog title={`${order.job.name}明细`}>
      {order.jobs.map(({ job, quantity, usedQuantity }) => (
        <div key={job.code} className="flex justify-between gap-3 border-line border-b px-4 py-3">
          {job.name}
          {quantity > 0 && (
            <span className="shrink-0">
              {timesText({ totalTimes: quantity, usedTimes: usedQuantity })}
              {job.unit?.name}
            </span>
          )}
        </div>
      ))}
      {!order.jobs.length && <EmptyView />}
    </TitledDialog>
  )
}

export function SettlementSection({ order }: SectionProps) {
  const { usePoints = 0 } = order
  return (
    <GroupTile title="结算信息">
      <GroupTileContent title="现价">{yuanText(order.priceAmount)}</GroupTileContent>
      <GroupTileContent title="优惠券">--</GroupTileContent>
      {usePoints > 0 && (
        <GroupTileContent title="积分抵扣">
          {yuanText(order.pointsAmount)} (使用{usePoints}积分)
        </GroupTileContent>
      )}
      <GroupTileContent title="购买金额">{yuanText(order.orderAmount)}</GroupTileContent>
      <GroupTileContent title="支付备注">{order.paymentRemark ?? '--'}</GroupTileContent>
    </GroupTile>
  )
}

export function OtherSection({ order }: SectionProps) {
  return (
    <GroupTile title="其他">
      <GroupTileContent title="购买时间">{format(order.createTime) ?? '--'}</GroupTileContent>
      <GroupTileContent title="支付方式">{order.account?.name ?? '--'}</GroupTileContent>
      <GroupTileContent title="支付时间">{format(order.payTime) ?? '--'}</GroupTileContent>
      <GroupTileContent title="订单编号" trailing={<CopyLink text={order.orderNo} />}>
        {order.orderNo ?? '--'}
      </GroupTileContent>
      <GroupTileContent title="购买门店">{order.storeName ?? '--'}</GroupTileContent>
    </GroupTile>
  )
}

export function ExtraDataSection({ order }: SectionProps) {
  return (
    <GroupTile title="附加信息">
      <GroupTileContent title="销售归属">{order.saleStaff?.name ?? '暂无'}</GroupTileContent>
      <GroupTileContent title="销售提成(元)">{yuanText(order.saleStaffFee)}</GroupTileContent>
      <GroupTileContent title="渠道编号">{order.channelCode ?? '--'}</GroupTileContent>
      <GroupTileContent title="订单来源">{order.reference?.name ?? '--'}</GroupTileContent>
    </GroupTile>
  )
}
