import { useState } from 'react'
import { auntieApi } from '#/api/auntie-api'
import { useLoad } from '#/common/loading/use-load'
import { usePagedList } from '#/common/loading/use-paged-list'
import { MainBar } from '#/domains/shell/main-bar'
import { SegmentedBar } from '#/widgets/controls/segmented-bar'
import { Screen } from '#/widgets/frame/screen'
import { TabPages } from '#/widgets/frame/tab-pages'
import { CardList } from '#/widgets/lists/card-list'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { usePull } from '#/widgets/lists/use-pull'
import { ExamCard, ExamResultCard } from './exam-cards'

/** The papers that aunties take through a link, and how they did. */
export function AuntieExamsRoute() {
  const [selected, setSelected] = useState<number | undefined>(0)
  const exams = useLoad({ load: () => auntieApi.exams() })
  const pull = usePull(exams.reload)
  const results = usePagedList({
    load: ({ page, limit }) => auntieApi.examResults({ page, limit }),
    keyOf: ({ createTime, mobile, examName }, place) =>
      createTime ? [+createTime, mobile, examName].join() : place,
  })

  function toggle(index: number) {
    const next = index === selected ? undefined : index
    setSelected(next)
    if (!next) void pull.onRefresh()
    else void (results.state.rows.length ? results.refresh() : results.search(undefined))
  }

  return (
    <Screen header={<MainBar centerTitle title="岗前考核" />}>
      <div className="bg-card px-3 py-2">
        <SegmentedBar titles={['试卷列表', '评测结果']} index={selected} onSelect={toggle} />
      </div>
      <TabPages index={selected ?? 0}>
        <ReloadableView loaded={exams} refreshing={pull.refreshing}>
          {({ list }) => <CardList rows={list}>{exam => <ExamCard exam={exam} />}</CardList>}
        </ReloadableView>
        <PagedListView list={results} gap={8}>
          {result => <ExamResultCard result={result} />}
        </PagedListView>
      </TabPages>
    </Screen>
  )
}
