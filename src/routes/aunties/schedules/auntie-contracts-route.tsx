import type { ReactNode } from 'react'
import { contractApi } from '#/api/contract-api'
import { financeApi } from '#/api/finance-api'
import { useLoad } from '#/common/loading/use-load'
import { usePagedList } from '#/common/loading/use-paged-list'
import { pushPage } from '#/common/navigation/navigator'
import { AuntieMoneyLine } from '#/domains/finances/money-line'
import { ledgerPage, recordKey } from '#/domains/finances/money-records'
import { pay4Auntie } from '#/domains/finances/pay4'
import type { AuntieScheduleListItem } from '#/models/api/contract/auntie-schedule-content'
import type { Auntie } from '#/models/aunties/auntie'
import type { MoneyRecord } from '#/models/money/money-record'
import { PayType, TargetType } from '#/models/money/subject'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { ExtraScheduleForm } from './extra-schedule-form'
import { ChartLegend, ScheduleChart } from './schedule-chart'
import { ScheduleRow } from './schedule-row'

/** When an auntie is taken, and what she has paid and been paid. */
export function AuntieContractsRoute({ auntie }: { auntie: Auntie }) {
  const { unicode } = auntie
  const schedules = useLoad({
    load: contractApi.auntieSchedules,
    query: { unicode },
    on: ['contracts', 'extraSchedules'],
  })
  const records = usePagedList<MoneyRecord>({
    load: async ({ page, limit }, show) => {
      const request = { page, limit, targetType: TargetType.auntie, targetUnicode: unicode }
      return ledgerPage(await financeApi.records(request), show)
    },
    keyOf: recordKey,
    // What a colleague has paid her meanwhile could be paid again.
    on: ['finances', 'return'],
  })

  function refresh() {
    void schedules.reload()
    void records.refresh()
  }

  return (
    <Screen header={<AppBar centerTitle title="资金合同" />}>
      {schedules.data ? (
        <PagedListView
          list={records}
          header={<AboveRecords auntie={auntie} schedules={schedules.data.list ?? []} />}
          placeholder={<NoRecords />}
          onRefresh={refresh}
        >
          {record => (
            <div className="border-line border-b">
              <AuntieMoneyLine record={record} />
            </div>
          )}
        </PagedListView>
      ) : (
        <ReloadableView loaded={schedules} />
      )}
    </Screen>
  )
}

interface AboveRecordsProps {
  auntie: Auntie
  schedules: readonly AuntieScheduleListItem[]
}

function AboveRecords({ auntie, schedules }: AboveRecordsProps) {
  const look = { size: 'compact', buttonType: 'outline' } as const
  const add = () => pushPage(<ExtraScheduleForm auntie={auntie} />)
  return (
    <>
      <Section title="未来一年排班情况：" end={<ChartLegend />}>
        <ScheduleChart schedules={schedules} />
      </Section>
      <Section
        title="排班详细记录："
        end={
          <PrimaryButton {...look} onPressed={add}>
            添加外部档期
          </PrimaryButton>
        }
      >
        <div className="divide-y divide-line">
          {schedules.map((schedule, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a row holds nothing of its own
            <ScheduleRow key={place} auntie={auntie} schedule={schedule} />
          ))}
          {!schedules.length && <NoRecords />}
        </div>
      </Section>
      <Section
        title="资金记录："
        end={
          <>
            <PrimaryButton {...look} onPressed={() => pay4Auntie(PayType.receipt, [auntie])}>
              向阿姨收费
            </PrimaryButton>
            <PrimaryButton {...look} onPressed={() => pay4Auntie(PayType.payment, [auntie])}>
              向阿姨支出
            </PrimaryButton>
          </>
        }
      />
    </>
  )
}

function Section({
  title,
  end,
  children,
}: {
  title: string
  end: ReactNode
  children?: ReactNode
}) {
  return (
    <section className="mt-2 shrink-0 bg-card">
      <div className="flex min-h-12 items-center gap-2 border-line border-b px-3">
        <h2 className="flex-1 font-medium text-base">{title}</h2>
        {end}
      </div>
      {children}
    </section>
  )
}

function NoRecords() {
  return <p className="shrink-0 bg-card p-8 text-center text-hint">暂无记录</p>
}
