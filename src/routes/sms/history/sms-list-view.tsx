import { smsApi } from '#/api/sms-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { pushPage } from '#/common/navigation/navigator'
import { TimeText } from '#/widgets/controls/time-text'
import { Card } from '#/widgets/frame/card'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { SmsDetailsView } from './sms-details-view'

export function SmsListView() {
  const campaigns = usePagedList({
    load: ({ page, limit }) => smsApi.smsList({ page, limit }),
    keyOf: ({ id }) => id,
    on: ['sms'],
  })
  return (
    <PagedListView list={campaigns} gap={8}>
      {({ id, content, type, receiverCount = 0, successCount = 0, createTime }) => (
        <Card onPressed={() => pushPage(<SmsDetailsView id={id} />)}>
          <span className="flex justify-between gap-2 border-line border-b pb-2">
            <span>添加时间：{createTime ? <TimeText time={createTime} /> : '--'}</span>
            <span className="shrink-0">
              成功：<span className="text-success">{successCount}</span>条
            </span>
          </span>
          <span className="flex items-center gap-2 py-2">
            <span className="flex-1 truncate text-base">{content}</span>
            <RowArrow />
          </span>
          <span className="text-hint">
            发送给：{receiverCount}名{type === 0 ? '客户' : '阿姨'}
          </span>
        </Card>
      )}
    </PagedListView>
  )
}
