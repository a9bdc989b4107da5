import { useNotifier } from '#/base/state/use-notifier'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { TabbedScreen } from '#/widgets/frame/tabbed-screen'
import { SaleStatisticsView } from './sale-view'
import { StaffStatisticsView } from './staff-view'
import { WorkFeeStatisticsView } from './work-fee-view'

/** Each with the module that the company must use for it, if any. */
const allTabs = [
  {
    title: '客户统计',
    view: <StaffStatisticsView key="customers" of="customers" />,
    needs: undefined,
  },
  {
    title: '阿姨统计',
    view: <StaffStatisticsView key="aunties" of="aunties" />,
    needs: 'hasAunties',
  },
  { title: '销售统计', view: <SaleStatisticsView key="sales" />, needs: 'hasOrders' },
  { title: '服务提成', view: <WorkFeeStatisticsView key="fees" />, needs: 'hasOrders' },
] as const

/** The figures that the owner of a company watches. */
export function StatisticsRoute() {
  const company = useNotifier(profileNotifier, ({ company }) => company)
  const tabs = allTabs.filter(({ needs }) => !needs || company?.[needs])
  return (
    // Starts anew when a module comes or goes, since the chosen tab may be gone.
    <TabbedScreen key={tabs.length} titles={tabs.map(({ title }) => title)}>
      {tabs.map(({ view }) => view)}
    </TabbedScreen>
  )
}
