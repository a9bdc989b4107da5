import type { ReactNode } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { useLoad } from '#/common/loading/use-load'
import { usePagedList } from '#/common/loading/use-paged-list'
import type {
  CategoryPageRequestContent,
  TypeListResponseContent,
} from '#/models/api/common/category-content'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { CheckedLabel } from '#/widgets/controls/checked-label'
import { AppBar } from '#/widgets/frame/app-bar'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'

interface CategoryScreenProps<Row> {
  title: string
  loadTypes: () => Promise<TypeListResponseContent>
  loadPage: (request: CategoryPageRequestContent) => Promise<{ total?: number; list: Row[] }>
  keyOf: (row: Row) => string | number | undefined
  pageSize?: number
  columns?: number
  children: (row: Row) => ReactNode
}

/** Categories to choose from, above the pages of the chosen one. */
export function CategoryScreen<Row>({
  title,
  loadTypes,
  loadPage,
  keyOf,
  pageSize,
  columns,
  children,
}: CategoryScreenProps<Row>) {
  const types = useLoad({ load: loadTypes })
  const rows = usePagedList<Row, { typeId?: number }>({
    load: ({ page, limit, query }) => loadPage({ ...query, page, limit }),
    query: {},
    keyOf,
    pageSize,
  })
  const chosen = useNotifier(rows, ({ query }) => query.typeId)

  function choose(typeId: number | undefined) {
    if (typeId !== chosen) void rows.refresh({ typeId })
  }

  return (
    <Screen header={<AppBar centerTitle title={title} />}>
      <LoadView loaded={types}>
        {({ list }) => (
          <>
            <fieldset
              aria-label="分类"
              className="max-h-1/3 shrink-0 overflow-y-auto border-line border-b bg-card px-3 py-2"
            >
              <div className="grid grid-cols-[repeat(auto-fill,minmax(68px,1fr))] gap-2">
                {[all, ...list.toSorted((a, b) => a.sortId - b.sortId)].map(({ id, name = '' }) => (
                  <CheckedLabel
                    key={id ?? name}
                    isChecked={id === chosen}
                    onPressed={() => choose(id)}
                  >
                    <span className="w-full text-sm">
                      <AutoSizeText>{name}</AutoSizeText>
                    </span>
                  </CheckedLabel>
                ))}
              </div>
            </fieldset>
            <PagedListView list={rows} gap={8} columns={columns}>
              {children}
            </PagedListView>
          </>
        )}
      </LoadView>
    </Screen>
  )
}

const all = { id: undefined, name: '全部' }
