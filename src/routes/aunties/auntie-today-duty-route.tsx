import { auntieApi } from '#/api/auntie-api'
import { format } from '#/base/dates/dates'
import { withAside } from '#/base/texts'
import { usePagedList } from '#/common/loading/use-paged-list'
import { ContractCard } from '#/domains/contracts/contract-card'
import { MainBar } from '#/domains/shell/main-bar'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'

/** The aunties who begin their work with a customer today. */
export function AuntieTodayDutyRoute() {
  const duties = usePagedList({
    load: ({ page, limit }) => auntieApi.todayDuties({ page, limit }),
    keyOf: (_, place) => place,
    on: ['contracts'],
  })
  return (
    <Screen header={<MainBar centerTitle title="今日上岗阿姨" />}>
      <PagedListView list={duties} gap={8}>
        {({ customerName, jobName, ...duty }) => (
          <ContractCard
            unicode={duty.contractUnicode}
            title={`客户：${withAside(customerName, jobName)}`}
            lines={{
              阿姨: duty.auntieName,
              上岗日期: format(duty.startTime, 'yyyy年MM月dd日(E)'),
              合同编号: duty.contractCode,
              操作员工: duty.staffName,
            }}
          />
        )}
      </PagedListView>
    </Screen>
  )
}
