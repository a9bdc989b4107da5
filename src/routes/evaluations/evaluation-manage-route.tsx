import { evaluateApi } from '#/api/evaluate-api'
import { searchHere } from '#/common/loading/search-here'
import { usePagedList } from '#/common/loading/use-paged-list'
import type { Evaluation } from '#/models/api/evaluate/evaluation-content'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { EvaluationItem } from './evaluation-item'

/** All that customers and staff have written about the agency's aunties. */
export function EvaluationManageRoute() {
  const evaluations = usePagedList({
    load: ({ query: name, ...paging }) =>
      name
        ? searchHere<Evaluation>(evaluateApi.evaluations, paging, row =>
            row.auntieName?.includes(name),
          )
        : evaluateApi.evaluations(paging),
    keyOf: ({ code }) => code,
    query: '',
    on: ['comments'],
  })
  return (
    <Screen header={<AppBar centerTitle title="评价记录" />}>
      <SearchBar
        hintText="请输入阿姨姓名"
        hasButton
        onSubmitted={name => evaluations.refresh(name.trim())}
      />
      <PagedListView list={evaluations} gap={8}>
        {evaluation => (
          <EvaluationItem
            evaluation={evaluation}
            showAuntie
            onChanged={changed => evaluations.changeRow(evaluation.code, () => changed)}
          />
        )}
      </PagedListView>
    </Screen>
  )
}
