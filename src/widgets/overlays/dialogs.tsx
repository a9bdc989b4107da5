import type { ReactNode } from 'react'
import { pages, pushDialog } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { look } from '#/platform/platform'
import { Spinner } from '#/widgets/controls/spinner'

interface Action {
  text: string
  /** What the dialog gives when it is closed with this action. */
  result: boolean
  isDanger?: boolean
}

/**
 * Opens a dialog with its actions from left to right. Gives nothing when it was left otherwise: by
 * the back button or, but for the iOS look, with a tap outside.
 */
export function showDialog(title: string | undefined, content: ReactNode, actions: Action[]) {
  return pushDialog<boolean>(close => <DialogCard {...{ title, content, actions, close }} />)
}

interface ConfirmOptions {
  message?: string
  okText?: string
  cancelText?: string
}

/** True for yes, false for no, and nothing when the user did not answer. */
export function confirm(
  caption: string,
  { message, okText = '确认', cancelText = '取消' }: ConfirmOptions = {},
) {
  return showDialog(caption, message, [
    { text: cancelText, result: false },
    { text: okText, result: true, isDanger: true },
  ])
}

/** Says something that has to be acknowledged. */
export function alert(caption: string | undefined, content?: ReactNode) {
  return showDialog(caption, content, [{ text: '确认', result: true, isDanger: true }])
}

/** Covers the screen until the returned function is called. A component can tell of progress. */
export function showLoading(text: ReactNode = '加载中...'): () => void {
  return pages.push('busy', <LoadingCard text={text} />).close
}

function LoadingCard({ text }: { text: ReactNode }) {
  return (
    <div
      role="status"
      className="bubble flex min-h-30 min-w-45 flex-col items-center justify-center gap-3 rounded-2xl bg-raised p-5 shadow-xl"
    >
      <Spinner className="size-7.5" />
      {text}
    </div>
  )
}

interface DialogCardProps {
  title?: string
  content: ReactNode
  actions: Action[]
  close: Close<boolean>
}

export function DialogCard({ title, content, actions, close }: DialogCardProps) {
  const hasIosLook = look === 'ios'
  return (
    <div
      role="alertdialog"
      aria-modal
      aria-label={title}
      className={`bubble flex max-h-[85%] max-w-[calc(100%-32px)] flex-col overflow-hidden bg-raised shadow-xl ${hasIosLook ? 'w-72 rounded-[22px]' : 'w-80 rounded-2xl'}`}
    >
      <div className="min-h-0 overflow-y-auto overscroll-contain px-5 py-6">
        {title && (
          <h2 className="whitespace-pre-line text-center font-semibold text-lg">{title}</h2>
        )}
        {content && (
          <div
            className={`${title ? 'mt-3' : ''} whitespace-pre-line text-center text-sm leading-relaxed`}
          >
            {content}
          </div>
        )}
      </div>
      <div className="flex shrink-0 divide-x divide-hint/20 border-hint/20 border-t">
        {actions.map(({ text, result, isDanger }) => (
          <button
            key={text}
            type="button"
            className={`h-12 flex-1 text-base active:bg-hint/10 ${isDanger ? 'font-medium text-danger' : ''}`}
            onClick={() => close(result)}
          >
            {text}
          </button>
        ))}
      </div>
    </div>
  )
}
