import type { ReactNode } from 'react'
import type { Loaded } from '#/common/loading/use-load'
import { Spinner } from '#/widgets/controls/spinner'

interface LoadViewProps<T> {
  loaded: Loaded<T>
  children?: (data: T) => ReactNode
}

/** Shows what `useLoad` gives: a spinner before it, a way to try again after a failure. */
export function LoadView<T>({ loaded, children }: LoadViewProps<T>) {
  if (loaded.state === 'ready') return children?.(loaded.data)
  return loaded.state === 'failed' ? <FailureView onRetry={loaded.reload} /> : <LoadingView />
}

export function LoadingView() {
  return (
    <div role="status" aria-label="加载中..." className="m-auto p-8">
      <Spinner />
    </div>
  )
}

export function FailureView({ onRetry }: { onRetry: () => void }) {
  return (
    <div className="m-auto p-8 pb-40 text-center text-hint">
      数据加载失败，
      <button type="button" className="py-3 text-link" onClick={onRetry}>
        请重试
      </button>
      ！
    </div>
  )
}

export function EmptyView() {
  return <div className="m-auto p-8 pb-40 text-center text-hint">空空如也~</div>
}
