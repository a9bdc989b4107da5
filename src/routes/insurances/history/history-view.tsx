import { useState } from 'react'
import { insuranceApi } from '#/api/insurance-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { SegmentedBar } from '#/widgets/controls/segmented-bar'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import type { Policy } from './policy'
import { PolicyCard } from './policy-card'

const filters = [
  { title: '全部', type: 0 },
  { title: '未支付', type: 3 },
  { title: '即将到期', type: 1 },
  { title: '已过期', type: 2 },
]

/** The agency's policies, to search by the name of an auntie. */
export function HistoryView() {
  const policies = usePagedList<Policy, { type: number; keyword?: string }>({
    load: ({ query, ...paging }) => insuranceApi.insurances({ ...paging, ...query }),
    keyOf: ({ id }) => id,
    query: { type: 0 },
    on: ['insurances'],
  })
  const [index, setIndex] = useState(0)

  function filter(index: number) {
    setIndex(index)
    void policies.refresh({ ...policies.query, type: filters[index]?.type ?? 0 })
  }

  return (
    <>
      <SearchBar
        hintText="请输入阿姨姓名"
        onChanged={keyword => policies.search({ ...policies.query, keyword })}
        onSubmitted={() => policies.refresh()}
      >
        <SegmentedBar titles={filters.map(({ title }) => title)} index={index} onSelect={filter} />
      </SearchBar>
      <PagedListView list={policies} gap={8}>
        {policy => (
          <PolicyCard
            policy={policy}
            onChanged={changed => policies.changeRow(policy.id, () => changed)}
          />
        )}
      </PagedListView>
    </>
  )
}
