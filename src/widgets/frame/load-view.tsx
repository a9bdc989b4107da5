import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Spinner } from '#/widgets/controls/spinner'

interface LoadViewProps<T> {
  /** Fails after the user has been told why, as the reference lists and `authorized` do. */
  load: () => Promise<T>
  /** Gets what was loaded, and a function that loads it anew. */
  children: (data: T, reload: () => void) => ReactNode
}

/** Shows what a call gives: a spinner before it, a way to try again after a failure. */
export function LoadView<T>({ load, children }: LoadViewProps<T>) {
  const [state, setState] = useState<{ data: T } | 'loading' | 'failed'>('loading')
  const newest = useRef<Promise<T>>(null)

  function reload() {
    const call = load()
    newest.current = call
    // What is there already stays until the new data comes.
    setState(state => (state === 'failed' ? 'loading' : state))
    call.then(
      data => newest.current === call && setState({ data }),
      () => newest.current === call && setState('failed'),
    )
  }
  useEffect(reload, [])

  if (state === 'loading') return <LoadingView />
  if (state === 'failed') return <FailureView onRetry={reload} />
  return children(state.data, reload)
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
