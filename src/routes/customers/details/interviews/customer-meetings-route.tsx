import { customerApi } from '#/api/customer-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { MeetingItem } from './meeting-item'

/** All video interviews that were held for one customer. */
export function CustomerMeetingsRoute({ customerUnicode }: { customerUnicode: string }) {
  const meetings = usePagedList({
    load: ({ page, limit }) => customerApi.meetings({ page, limit, customerUnicode }),
    keyOf: ({ roomId, listId }) => `${roomId}-${listId}`,
    on: ['meetings'],
  })
  return (
    <Screen header={<AppBar centerTitle title="视频面试记录" />}>
      <PagedListView list={meetings} gap={8}>
        {meeting => (
          <Card isFlush>
            <MeetingItem meeting={meeting} />
          </Card>
        )}
      </PagedListView>
    </Screen>
  )
}
