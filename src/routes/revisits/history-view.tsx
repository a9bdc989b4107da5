import { revisitApi } from '#/api/revisit-api'
import { moment2 } from '#/base/dates/relative-dates'
import { withAside } from '#/base/texts'
import { usePagedList } from '#/common/loading/use-paged-list'
import { push } from '#/common/navigation/navigator'
import type { Revisit } from '#/models/api/revisit/revisit-content'
import { TimeText } from '#/widgets/controls/time-text'
import { Card } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import type { RevisitKind } from './revisit-kinds'

/** The visits that have been recorded, the newest first. */
export function HistoryView({ kind }: { kind: RevisitKind }) {
  const revisits = usePagedList({
    load: ({ page, limit }) => revisitApi.revisits({ page, limit, type: kind.type }),
    keyOf: (_, place) => place,
    on: ['revisits'],
  })
  return (
    <PagedListView list={revisits} gap={8}>
      {revisit => <RevisitCard kind={kind} revisit={revisit} />}
    </PagedListView>
  )
}

function RevisitCard({ kind, revisit }: { kind: RevisitKind; revisit: Revisit }) {
  const { contractUnicode: unicode, createTime, staffName } = revisit

  function showContract() {
    // Who has just marked some of the text wants to copy it.
    if (unicode && !getSelection()?.toString()) void push('/contracts/details', { unicode })
  }

  return (
    <Card isFlush className="select-text px-3" onPressed={showContract}>
      <span className="flex items-center gap-2 py-2.5">
        <span className="min-w-0 flex-1 font-medium text-lg">
          {withAside(revisit[kind.visited], revisit.jobName)}
        </span>
        <span className="shrink-0 text-accent">{revisit.typeName}</span>
      </span>
      <span className="flex items-center border-line border-y py-2">
        <span className="min-w-0 flex-1">
          <ValueRow label={kind.other.label}>{revisit[kind.other.name]}</ValueRow>
          <ValueRow label="合同编号：">{revisit.contractCode}</ValueRow>
        </span>
        <RowArrow />
      </span>
      <span className="block py-2">
        <ValueRow label="回访内容：">{revisit.comment}</ValueRow>
        <ValueRow label="回访时间：">
          <TimeText time={createTime} format={time => moment2(time, { ymd: 'yyyy-MM-dd' })} />{' '}
          {staffName}
        </ValueRow>
      </span>
    </Card>
  )
}
