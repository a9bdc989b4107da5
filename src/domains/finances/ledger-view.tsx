import type { ReactNode } from 'react'
import type { PagedList } from '#/common/loading/paged-list'
import type { MoneyRecord } from '#/models/money/money-record'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { LedgerLine } from './money-line'

interface LedgerViewProps<Query> {
  records: PagedList<MoneyRecord, Query>
  header?: ReactNode
}

/** Receipts and payments below one another, each with the balance that it left. */
export function LedgerView<Query>({ records, header }: LedgerViewProps<Query>) {
  return (
    <PagedListView list={records} header={header}>
      {record => (
        <div className="border-line border-b">
          <LedgerLine record={record} />
        </div>
      )}
    </PagedListView>
  )
}
