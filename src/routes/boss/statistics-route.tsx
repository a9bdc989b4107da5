import { useState } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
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
    needs: 'auntiemodel',
  },
  { title: '销售统计', view: <SaleStatisticsView key="sales" />, needs: 'ordermodel' },
  { title: '服务提成', view: <WorkFeeStatisticsView key="fees" />, needs: 'ordermodel' },
] as const

/** The figures that the owner of a company watches. */
export function StatisticsRoute() {
  const company = useNotifier(profileNotifier, ({ company }) => company)
  const tabs = allTabs.filter(({ needs }) => !needs || company?.[needs])
  const [chosen, setChosen] = useState(0)
  const index = chosen < tabs.length ? chosen : 0

  return (
    <Screen header={<AppBar plain centerTitle title={tabs[index]?.title} />}>
      <TabBar titles={tabs.map(({ title }) => title)} index={index} onSelect={setChosen} />
      <TabPages index={index}>{tabs.map(({ view }) => view)}</TabPages>
    </Screen>
  )
}
