/*
 * Shows the paged list against a simulated service that can be large, empty, slow or failing. A
 * button or the search field changes the query of a `PagedList`, which gets its pages from `load`,
 * and `PagedListView` draws them. The sections differ in page size, and the last puts three lists
 * with separate state behind tabs.
 */
import { useState } from 'react'
import { PagedList } from '#/common/loading/paged-list'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { PagedListView } from '#/widgets/lists/paged-list-view'

/**
 * Maps each kind to its number of rows. The keys are also the labels of the buttons and the values
 * of `query.kind`.
 */
const kinds = { 一万行: 10_000, 很短: 3, 空的: 0, 很慢: 45, 常失败: 45 }
type Kind = keyof typeof kinds

/**
 * Counted across all lists on the screen, so with several lists the failures are spread among
 * them.
 */
let calls = 0

/** Answers like a service that is as slow and as sound as the kind asks for. */
async function load(request: {
  page: number
  limit: number
  query: { kind: Kind; keyword: string }
}) {
  const { page, limit, query } = request
  await new Promise(resolve => setTimeout(resolve, query.kind === '很慢' ? 3000 : 200))
  // The counter moves only for the failing kind, because `&&` stops before it otherwise. Calls 3,
  // 6 and 9 throw, so a retry right after a failure succeeds.
  if (query.kind === '常失败' && ++calls % 3 === 0) throw new Error('网络连接异常')
  const all = Array.from({ length: kinds[query.kind] }, (_, id) => ({
    id,
    name: `王秀英${id + 1}`,
  }))
  const found = all.filter(({ name }) => name.includes(query.keyword))
  // Pages count from 1: page 2 with a limit of 20 is `slice(20, 40)`. `total` counts the matches
  // before they are cut, and a page past the end is an empty list.
  return { total: found.length, list: found.slice((page - 1) * limit, page * limit) }
}

function People({ pageSize }: { pageSize?: number }) {
  // The initializer runs once per mounted component, so typing or rendering again does not replace
  // the list and lose its pages.
  const [people] = useState(
    () =>
      new PagedList({
        load,
        keyOf: ({ id }) => id,
        query: { kind: '一万行' as Kind, keyword: '' },
        pageSize,
      }),
  )
  return (
    <PagedListView
      list={people}
      gap={8}
      header={
        <div className="sticky top-0 z-1 bg-card">
          <input
            className="h-11 w-full px-4"
            placeholder="请输入姓名"
            onChange={event => people.search({ ...people.query, keyword: event.target.value })}
          />
          <div className="flex justify-around border-line border-y">
            {Object.keys(kinds).map(kind => (
              <button
                key={kind}
                type="button"
                className="h-11"
                onClick={() => people.refresh({ ...people.query, kind: kind as Kind })}
              >
                {kind}
              </button>
            ))}
          </div>
        </div>
      }
    >
      {({ id, name }) => (
        <article className="flex gap-3 rounded-xl bg-card p-3">
          <div className="grid size-15 place-items-center rounded-lg bg-accent text-on-accent">
            {id + 1}
          </div>
          <div>
            <h3 className="text-base">{name}</h3>
            <p className="text-hint">{'做事细心，会做川菜。'.repeat(1 + (id % 3))}</p>
          </div>
        </article>
      )}
    </PagedListView>
  )
}

export const sections = {
  分页列表: () => <People />,
  一百行: () => <People pageSize={100} />,
  一万行: () => <People pageSize={10_000} />,
  标签页: function Tabs() {
    const [index, setIndex] = useState(0)
    return (
      <>
        <TabBar titles={['全部(12)', '我收藏的', '我录入的']} index={index} onSelect={setIndex} />
        <TabPages index={index} onSwipe={setIndex}>
          <People />
          <People />
          <People />
        </TabPages>
      </>
    )
  },
}
