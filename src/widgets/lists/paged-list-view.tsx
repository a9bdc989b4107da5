import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import type { PagedList } from '#/common/loading/paged-list'
import { useReloadWhenStale } from '#/common/loading/use-reload-when-stale'
import { Spinner } from '#/widgets/controls/spinner'
import { EmptyView, FailureView, LoadingView } from '#/widgets/frame/load-view'
import { PullToRefresh } from './pull-to-refresh'
import { VirtualRows } from './virtual-rows'

interface PagedListViewProps<Row, Query> {
  list: PagedList<Row, Query>
  /** Scrolls with the rows; with the classes `sticky top-0 z-1` it stays above them. */
  header?: ReactNode
  /** Between two rows and around them, where they are cards. */
  gap?: number
  /** Stands as long as there are no rows, also while the first ones are on their way. */
  placeholder?: ReactNode
  /** What a pull does, where the query is to take along what has been typed meanwhile. */
  onRefresh?: () => void
  /** Makes a grid of it, with so many rows side by side. */
  columns?: number
  children: (row: Row) => ReactNode
}

/**
 * Fills its place with a list that loads itself page by page and can be pulled down:
 *
 *     const orders = usePagedList({ load, keyOf })
 *     <PagedListView list={orders}>{order => <OrderCard order={order} />}</PagedListView>
 */
export function PagedListView<Row, Query>({
  list,
  header,
  gap = 0,
  placeholder,
  onRefresh,
  columns = 1,
  children,
}: PagedListViewProps<Row, Query>) {
  const { rows, busy, end } = useNotifier(list, ({ state }) => state)
  const scroller = useRef<HTMLDivElement>(null)
  const isAnew = busy === 'refreshing' || busy === 'searching'
  const hasMore = busy === 'loadingMore' || end === 'more'
  // Where rows were discarded or failed to load, no placeholder may say that there are none.
  const isFirst = end === 'more' && (!busy || busy === 'loadingMore')
  const endings = rows.length
    ? {
        more: <LoadingRow />,
        failure: <RetryRow onRetry={() => list.loadMore()} />,
        nothing: <EndRow />,
      }
    : {
        more: (isFirst && placeholder) || <LoadingView />,
        failure: <FailureView onRetry={() => list.loadMore()} />,
        nothing: placeholder ?? <EmptyView />,
      }

  useReloadWhenStale(list)
  useLayoutEffect(() => {
    if (isAnew && scroller.current) scrollToTop(scroller.current)
  }, [isAnew])

  return (
    <PullToRefresh
      ref={scroller}
      refreshing={busy === 'refreshing'}
      onRefresh={() => (onRefresh ? onRefresh() : list.refresh())}
      // More may have come since the list ended.
      onPulledUp={() => list.loadMore()}
    >
      {header}
      <VirtualRows
        rows={rows}
        keyAt={index => list.keyOf(rows[index] as Row, index) ?? index}
        gap={gap}
        columns={columns}
        onShown={last => {
          list.lastShown = last
          if (end === 'more' && last >= rows.length - 3) void list.loadMore()
        }}
      >
        {children}
      </VirtualRows>
      {endings[hasMore ? 'more' : end]}
    </PullToRefresh>
  )
}

/** What follows the rows is as high whatever it says, and clears the last one of a floating button. */
const lastRow = 'flex h-18 shrink-0 items-center justify-center text-hint'

export function LoadingRow() {
  return (
    <div role="status" className={`${lastRow} gap-2 [content-visibility:auto]`}>
      <Spinner className="size-4" />
      加载中...
    </div>
  )
}

/** Says that nothing follows where somebody has scrolled for it: a short list shows it by itself. */
function EndRow() {
  const row = useRef<HTMLDivElement>(null)
  const [isLong, setIsLong] = useState(false)
  useLayoutEffect(() => {
    const scroller = row.current?.parentElement
    if (scroller) setIsLong(scroller.scrollHeight > scroller.clientHeight)
  })
  return (
    <div ref={row} className={lastRow}>
      {isLong && '没有更多了'}
    </div>
  )
}

function RetryRow({ onRetry }: { onRetry: () => void }) {
  return (
    <button type="button" className={lastRow} onClick={onRetry}>
      <span className="text-danger">数据加载失败，</span>
      <span className="text-link">
        <u className="underline-offset-2">请重试</u>！
      </span>
    </button>
  )
}

/** A fling would go on from the top: it only ends once nothing has been scrollable for a moment. */
function scrollToTop(scroller: HTMLElement) {
  if (!scroller.scrollTop) return
  scroller.style.overflow = 'hidden'
  scroller.scrollTop = 0
  setTimeout(() => {
    scroller.style.overflow = ''
    scroller.scrollTop = 0
  }, 100)
}
