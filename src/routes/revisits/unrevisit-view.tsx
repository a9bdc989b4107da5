import { revisitApi } from '#/api/revisit-api'
import { format, formatYMD } from '#/base/dates/dates'
import { useNotifier } from '#/base/state/use-notifier'
import { withAside } from '#/base/texts'
import { usePagedList } from '#/common/loading/use-paged-list'
import { push, pushPopup } from '#/common/navigation/navigator'
import type { Unrevisit } from '#/models/api/revisit/revisit-content'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { SegmentedBar } from '#/widgets/controls/segmented-bar'
import { FormPopup } from '#/widgets/form/form-popup'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import { Card, CardTap } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import type { RevisitKind } from './revisit-kinds'

const dayTypes = [1, 3, 7, 30]
const dayTitles = ['上岗当天', '上岗三天', '上岗一周', '上岗一月']

/** Who is due for a visit, by how long ago the service began. */
export function UnrevisitView({ kind }: { kind: RevisitKind }) {
  const due = usePagedList({
    // Each row knows its tab: it stays in sight until the rows of the next one are here.
    async load({ page, limit, query: dayType }) {
      const { total, list = [] } = await kind.loadDue({ page, limit, dayType })
      return { total, list: list.map(row => ({ ...row, dayType })) }
    },
    keyOf: row => row.contractAuntieId ?? row.contractUnicode,
    query: 1,
    on: ['revisits', 'contracts'],
  })
  const dayType = useNotifier(due, ({ query }) => query)

  function record(row: Unrevisit & { dayType: number }) {
    const { dayType } = row
    const save = (comment: string) =>
      revisitApi.newRevisit({ ...kind.identify(row), dayType, comment })
    void pushPopup(<RevisitForm save={save} />)
  }

  return (
    <>
      <div className="shrink-0 bg-card px-3 py-2">
        <SegmentedBar
          titles={dayTitles}
          index={dayTypes.indexOf(dayType)}
          onSelect={index => due.refresh(dayTypes[index])}
        />
      </div>
      <PagedListView list={due} gap={8}>
        {row => <UnrevisitCard kind={kind} row={row} onRecord={() => record(row)} />}
      </PagedListView>
    </>
  )
}

interface UnrevisitCardProps {
  kind: RevisitKind
  row: Unrevisit
  onRecord: () => void
}

function UnrevisitCard({ kind, row, onRecord }: UnrevisitCardProps) {
  const { contractUnicode: unicode, start, end, lastVisit } = row
  const name = row[kind.visited] ?? ''
  const wasVisited = lastVisit && lastVisit.getTime() !== start?.getTime()
  return (
    <Card isFlush className="relative px-3">
      {unicode && (
        <CardTap
          label={`${name}的合同`}
          onPressed={() => push('/contracts/details', { unicode })}
        />
      )}
      <h3 className="py-2.5 font-medium text-lg">{withAside(name, row.jobName)}</h3>
      <div className="flex items-center border-line border-y py-2">
        <div className="min-w-0 flex-1">
          <Line label={kind.other.label}>{row[kind.other.name]}</Line>
          <Line
            label={kind.termLabel}
          >{`${formatYMD(start) ?? '--'}至${formatYMD(end) ?? '--'}`}</Line>
          <Line label="合同编号：">{row.contractCode}</Line>
        </div>
        <RowArrow />
      </div>
      <div className="flex items-center justify-between gap-2 py-2">
        <span className="flex flex-wrap text-hint text-xs">
          最近回访时间：<span>{wasVisited ? format(lastVisit) : '未回访'}</span>
        </span>
        <PrimaryButton size="small" onPressed={onRecord}>
          <span className="sr-only">给{name}</span>添加回访记录
        </PrimaryButton>
      </div>
    </Card>
  )
}

/** The colons stand below one another. */
function Line({ label, children }: { label: string; children?: string }) {
  return <ValueRow label={label.padStart(6, '　')}>{children}</ValueRow>
}

function RevisitForm({ save }: { save: (comment: string) => Promise<unknown> }) {
  const form = useForm<{ comment: string }>()
  return (
    <FormPopup
      form={form}
      title="添加回访记录"
      checks={{ comment: '请输入回访内容' }}
      checksGravity="bottom"
      save={({ comment }) => save(comment)}
    >
      <StringInputTile
        label="回访内容"
        hintText="您可以备注回访内容。"
        keyboardType="multiline"
        controller={form.rows.comment}
      />
    </FormPopup>
  )
}
