import { type ComponentType, useState } from 'react'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { type CustomerDetails, loadCustomer } from '#/routes/customers/load-customer'
import { SegmentedBar } from '#/widgets/controls/segmented-bar'
import { AppBar } from '#/widgets/frame/app-bar'
import { FoldingHeader } from '#/widgets/frame/folding-header'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { TabPages } from '#/widgets/frame/tab-pages'
import { ContractsTab } from './contracts-tab'
import { CustomerActions } from './customer-actions'
import { CustomerHeader } from './customer-header'
import type { CustomerProps } from './customer-props'
import { FollowsTab } from './follows-tab'
import { InformationTab } from './information-tab'
import { InterviewsTab } from './interviews/interviews-tab'

const tabs: { title: string; Tab: ComponentType<CustomerProps> }[] = [
  { title: '用工情况', Tab: InformationTab },
  { title: '跟进记录', Tab: FollowsTab },
  { title: '找阿姨/面试', Tab: InterviewsTab },
  { title: '合同记录', Tab: ContractsTab },
]

/** One customer. Bar, header and tabs all show the same loaded record, and so always agree. */
export function CustomerDetailsRoute({
  args: { unicode },
  close,
}: RouteProps<'/customers/deails'>) {
  const loaded = useLoad({ load: loadCustomer, query: unicode, on: ['customers'] })
  const [index, setIndex] = useState(1)

  const propsOf = (customer: CustomerDetails): CustomerProps => ({
    customer,
    loaded,
    onChanged: changed => loaded.change(customer => ({ ...customer, ...changed })),
  })
  const actions = loaded.data && (
    <CustomerActions {...propsOf(loaded.data)} onDeleted={() => close()} />
  )

  return (
    <Screen header={<AppBar centerTitle title="线索详情" actions={actions} />}>
      <LoadView loaded={loaded}>
        {customer => (
          <FoldingHeader header={<CustomerHeader {...propsOf(customer)} />}>
            <div className="bg-card px-3 py-2">
              <SegmentedBar
                titles={tabs.map(({ title }) => title)}
                index={index}
                onSelect={setIndex}
              />
            </div>
            <TabPages index={index} isEager>
              {tabs.map(({ title, Tab }) => (
                <Tab key={title} {...propsOf(customer)} />
              ))}
            </TabPages>
          </FoldingHeader>
        )}
      </LoadView>
    </Screen>
  )
}
