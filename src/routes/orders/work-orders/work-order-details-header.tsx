import { orderApi } from '#/api/order-api'
import { format } from '#/base/dates/dates'
import { CopyLink } from '#/routes/orders/components/copy-link'
import { editNote, serviceRemindNote } from '#/routes/orders/components/note-page'
import { BorderButton } from '#/routes/orders/components/order-buttons'
import { callContact, contactText } from '#/routes/orders/customers/contact'
import { ValueRow } from '#/widgets/frame/value-row'
import CaretRight from '~icons/ph/caret-right'
import { isOpen, type WorkOrderDetails } from './work-order'

/** When, where and for whom: it stays in sight while the rest scrolls. */
export function WorkOrderDetailsHeader({ order }: { order: WorkOrderDetails }) {
  return (
    <div className="shrink-0 border-line border-b bg-card">
      <div className="bg-band px-3 py-2 font-semibold text-white">
        <h2 className="text-base">{order.status?.name ?? '--'}</h2>
        <p>服务时间：{format(order.serviceTime, 'yyyy-MM-dd E HH:mm') ?? '--'}</p>
      </div>
      <div className="px-3 py-2">
        <ValueRow label="工单编号：">
          {order.serviceNo}
          <CopyLink text={order.serviceNo} />
        </ValueRow>
        <div className="flex items-center justify-between gap-1">
          <ValueRow label={<span className="whitespace-pre">{'联  系  人：'}</span>}>
            {contactText(order)}
          </ValueRow>
          <BorderButton isRound onPressed={() => callContact(order)}>
            拨打电话
          </BorderButton>
        </div>
        <ValueRow label="服务地址：">{order.address}</ValueRow>
        <ServiceRemind order={order} />
      </div>
    </div>
  )
}

function ServiceRemind({ order }: { order: WorkOrderDetails }) {
  const { serviceNo, serviceRemind: note } = order
  const edit = () =>
    editNote({
      ...serviceRemindNote,
      title: '修改预约记录-服务提醒',
      load: () =>
        orderApi.workOrderDetails({ serviceNo }).then(({ serviceRemind: note }) => ({ note })),
      save: serviceRemind => orderApi.updateWorkOrder({ serviceNo, serviceRemind }),
    })

  return (
    <button
      type="button"
      disabled={!isOpen(order)}
      className="mt-1.5 flex min-h-11 w-full items-center rounded-lg bg-page px-2.5 py-1.5 text-left enabled:active:bg-hint/20"
      onClick={edit}
    >
      <span className="shrink-0">服务提醒：</span>
      {/* Half a line shows that a long one goes on. */}
      <span
        className={`max-h-21 min-w-0 flex-1 overflow-y-auto whitespace-pre-line ${note ? 'text-base text-danger' : 'text-hint'}`}
      >
        {note || '未设置服务提醒'}
      </span>
      {isOpen(order) && <CaretRight className="size-4 shrink-0 text-hint" />}
    </button>
  )
}
