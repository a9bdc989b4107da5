import { customerApi } from '#/api/customer-api'
import { useNotifier } from '#/base/state/use-notifier'
import { usePagedList } from '#/common/loading/use-paged-list'
import { push } from '#/common/navigation/navigator'
import { MainBar } from '#/domains/shell/main-bar'
import type { Complaint } from '#/models/api/customer/complaint-content'
import { SegmentedBar } from '#/widgets/controls/segmented-bar'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { ComplaintCard } from './complaint-card'

const tabs = [
  { title: '未完结', processed: false },
  { title: '已完结', processed: true },
]

/** The complaints of all customers. A tap on the chosen tab leaves none chosen, and shows all. */
export function CustomerComplaintsRoute() {
  const complaints = usePagedList<Complaint, { tab?: number }>({
    load: ({ query: { tab }, ...paging }) =>
      customerApi.complaints({ ...paging, processed: tabs[tab ?? -1]?.processed }),
    keyOf: ({ id }) => id,
    query: { tab: 0 },
    on: ['complaints'],
  })
  const chosen = useNotifier(complaints, ({ query }) => query.tab)
  return (
    <Screen header={<MainBar centerTitle title="异常客户" />}>
      <div className="px-3 pt-2">
        <SegmentedBar
          titles={tabs.map(({ title }) => title)}
          index={chosen}
          onSelect={tab => complaints.refresh(tab === chosen ? {} : { tab })}
        />
      </div>
      <PagedListView list={complaints} gap={8}>
        {complaint => (
          <ComplaintCard
            complaint={complaint}
            onPressed={() => push('/customers/complaints/details', { id: complaint.id })}
          />
        )}
      </PagedListView>
    </Screen>
  )
}
