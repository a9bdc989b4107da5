import { Activity, type ReactNode, useLayoutEffect, useRef } from 'react'
import type { Loaded } from '#/common/loading/use-load'
import { toaster } from '#/common/navigation/toast'
import { Spinner } from '#/widgets/controls/spinner'
import Tray from '~icons/ph/tray-duotone'

interface LoadViewProps<T> {
  loaded: Loaded<T>
  failureText?: string
  children?: (data: T) => ReactNode
}

/** Shows what `useLoad` gives: a spinner before it, a way to try again after a failure. */
export function LoadView<T>({ loaded, failureText, children }: LoadViewProps<T>) {
  const { state, discarded } = loaded
  const view =
    loaded.state === 'ready'
      ? children?.(loaded.data)
      : discarded !== undefined && children?.(discarded)
  return (
    <>
      <Activity mode={state === 'ready' ? 'visible' : 'hidden'}>{view}</Activity>
      {state === 'loading' && <LoadingView />}
      {state === 'failed' && <FailureView text={failureText} onRetry={loaded.reload} />}
    </>
  )
}

export function LoadingView() {
  return (
    <div
      role="status"
      aria-label="加载中..."
      className="m-auto flex items-center justify-center gap-3 p-8 text-hint text-sm"
    >
      <Spinner className="size-4" />
      加载中...
    </div>
  )
}

interface FailureViewProps {
  text?: string
  retryText?: string
  onRetry: () => void
}

/** Fills its place, and a tap anywhere on it tries again. */
export function FailureView({
  text = '数据加载失败，',
  retryText = '请重试',
  onRetry,
}: FailureViewProps) {
  const line = useRef<HTMLParagraphElement>(null)
  // The toast that tells why has just come up, and may well be in the same spot.
  useLayoutEffect(() => {
    if (line.current) toaster.keepClearOf(line.current.getBoundingClientRect())
  }, [])

  return (
    <div className="relative flex flex-1 items-center justify-center p-8">
      <p ref={line} className="text-center text-danger text-sm">
        {text}
        <button
          type="button"
          className="text-link underline underline-offset-2 after:absolute after:inset-0 active:opacity-60"
          onClick={onRetry}
        >
          {retryText}
        </button>
        <span className="text-link">！</span>
      </p>
    </div>
  )
}

export function EmptyView() {
  return (
    <div className="m-auto flex flex-col items-center gap-2 p-8 pb-24 text-hint">
      <Tray className="size-14 opacity-40" />
      空空如也~
    </div>
  )
}
