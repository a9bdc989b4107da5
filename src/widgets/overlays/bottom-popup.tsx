import { type ReactNode, useState } from 'react'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import type { RouteResult } from '#/models/route-result'
import { BottomPanel } from './bottom-panel'

export interface PopupOptions {
  title?: string
  /** The choice cannot be emptied. */
  isRequired?: boolean
}

interface BottomPopupOptions<T> extends PopupOptions {
  extent?: number
  /** What "确定" gives as long as the picker has reported nothing. */
  value: T
  /**
   * Draws the picker. A report may still be a promise: "确定" waits for it, and when it fails, of
   * which the user has then been told, the popup stays open. So it does with a mistake, which "确定"
   * tells.
   */
  content: (report: (value: T | Promise<T>, mistake?: string) => void) => ReactNode
}

/**
 * Opens a picker between "取消" and "确定". Gives nothing when it was left by the back button or
 * with a tap outside:
 *
 *     const result = await showBottomPopup({
 *       title: '请选择工种',
 *       value: jobs[0],
 *       content: report => <Wheel items={jobs} onChanged={report} />,
 *     })
 *     if (result?.action === 'confirm') save(result.data)
 */
export function showBottomPopup<T>({
  title,
  isRequired,
  extent = 300,
  value,
  content,
}: BottomPopupOptions<T>) {
  let newest: Report<T> = { value }
  const picker = content((value, mistake) => {
    newest = { value, mistake }
    // Its failure matters only to "确定".
    if (value instanceof Promise) value.catch(() => {})
  })
  return pushPopup<RouteResult<T>>(close => (
    <BottomPanel label={title} extent={extent}>
      <PickerFrame title={title} isRequired={isRequired} readReport={() => newest} close={close}>
        {picker}
      </PickerFrame>
    </BottomPanel>
  ))
}

interface Report<T> {
  value: T | Promise<T>
  mistake?: string
}

interface PickerFrameProps<T> extends PopupOptions {
  readReport: () => Report<T>
  close: Close<RouteResult<T>>
  children: ReactNode
}

function PickerFrame<T>({ title, isRequired, readReport, close, children }: PickerFrameProps<T>) {
  const [isWaiting, setIsWaiting] = useState(false)

  async function confirm() {
    const { value, mistake } = readReport()
    if (mistake) return showToast(mistake)
    setIsWaiting(true)
    await Promise.resolve(value).then(
      data => close({ action: 'confirm', data }),
      () => setIsWaiting(false),
    )
  }

  const heading = title && <h2 className="min-w-0 text-center text-base">{title}</h2>
  return (
    <>
      <PickerBar
        isWaiting={isWaiting}
        onCancel={() => close({ action: 'cancel' })}
        onConfirm={confirm}
      >
        {isRequired ? (
          heading
        ) : (
          <button
            type="button"
            className={`${barButton} text-danger`}
            onClick={() => close({ action: 'clear' })}
          >
            清空
          </button>
        )}
      </PickerBar>
      {!isRequired && title && <div className="shrink-0 bg-page px-4 pb-2">{heading}</div>}
      <div className="flex min-h-0 flex-1 flex-col" inert={isWaiting}>
        {children}
      </div>
    </>
  )
}

interface PickerBarProps {
  isWaiting?: boolean
  onCancel: () => void
  onConfirm: () => void
  children?: ReactNode
}

/** The top of a picker's panel: "取消", whatever it is given, and "确定". */
export function PickerBar({ isWaiting, onCancel, onConfirm, children }: PickerBarProps) {
  return (
    <div className="flex shrink-0 items-center justify-between bg-page">
      <button type="button" className={barButton} onClick={onCancel}>
        取消
      </button>
      {children}
      <button
        type="button"
        className={`${barButton} text-accent`}
        disabled={isWaiting}
        onClick={onConfirm}
      >
        确定
      </button>
    </div>
  )
}

const barButton = 'h-12 shrink-0 px-4 text-lg active:opacity-50 disabled:opacity-50'
