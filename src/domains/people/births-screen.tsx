import type { ReactNode } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import type { Page, Paging } from '#/common/loading/paged-list'
import { searchHere } from '#/common/loading/search-here'
import { usePagedList } from '#/common/loading/use-paged-list'
import { SearchField } from '#/widgets/controls/fields/search-field'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { DropDownMenu } from '#/widgets/overlays/drop-down-menu'

interface BirthsScreenProps<Row> {
  title: string
  /** Asks the service for who has a birthday within so many days. */
  load: (request: Paging & { day?: number }) => Promise<Page<Row>>
  children: (row: Row) => ReactNode
}

/** How many days ahead to look. Without a number the service decides. */
const periods = new Map([
  [undefined, '默认(一周内)'],
  [0, '今天内'],
  [1, '一天内'],
  [2, '两天内'],
  [3, '三天内'],
  [14, '两周内'],
  [30, '三十天内'],
])

const periodText = (day?: number) => `生日日期：${periods.get(day)}`

/** Whose birthday comes up soon, among the people of a contract. */
export function BirthsScreen<Row extends { customerName?: string }>({
  title,
  load,
  children,
}: BirthsScreenProps<Row>) {
  const births = usePagedList<Row, { keyword: string; day?: number }>({
    load: ({ query: { keyword, day }, ...paging }) =>
      keyword
        ? searchHere(
            all => load({ ...all, day }),
            paging,
            row => row.customerName?.includes(keyword),
          )
        : load({ ...paging, day }),
    keyOf: (_, place) => place,
    on: ['contracts', 'aunties', 'customers'],
    query: { keyword: '' },
  })
  const day = useNotifier(births, ({ query }) => query.day)

  return (
    <Screen header={<AppBar centerTitle title={title} />}>
      <div className="shrink-0 border-line border-b bg-card px-3 pt-2">
        <SearchField
          hintText="请输入客户姓名"
          hasButton
          onSubmitted={keyword => births.refresh({ ...births.query, keyword })}
        />
        <DropDownMenu
          title={periodText()}
          items={[...periods.keys()]}
          selectedItems={day === undefined ? [] : [day]}
          itemFormatter={day => periods.get(day) ?? ''}
          displayFormatter={periodText}
          className="w-full justify-center"
          onItemPicked={picked => {
            if (picked === undefined || picked !== day) {
              void births.refresh({ ...births.query, day: picked })
            }
          }}
        />
      </div>
      <PagedListView list={births} gap={8}>
        {children}
      </PagedListView>
    </Screen>
  )
}
