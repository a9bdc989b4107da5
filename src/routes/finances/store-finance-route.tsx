import { financeApi } from '#/api/finance-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { LedgerView } from '#/domains/finances/ledger-view'
import { ledgerPage, recordKey } from '#/domains/finances/money-records'
import type { MoneyRecord } from '#/models/money/money-record'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'

/** Every receipt and payment of the store. */
export function StoreFinanceRoute() {
  const records = usePagedList<MoneyRecord>({
    load: async ({ page, limit }, show) =>
      ledgerPage(await financeApi.records({ page, limit }), show),
    keyOf: recordKey,
    on: ['finances'],
  })
  return (
    <Screen header={<AppBar centerTitle title="门店流水" />}>
      <LedgerView records={records} />
    </Screen>
  )
}
