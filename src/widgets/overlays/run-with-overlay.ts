import { showToast } from '#/common/navigation/toast'
import { authorized, type FailureOptions } from '#/common/session/failures'
import { showLoading } from './dialogs'

interface Ending<T> extends Pick<FailureOptions, 'failedText'> {
  doneText?: string
  onDone?: (answer: T) => void
}

/**
 * Covers the screen while a call runs. What belongs to its success is handed over, so that it cannot
 * come after a failure, of which the user is told:
 *
 *     runWithOverlay('正在退出', unionApi.exitUnion({ id }), { doneText: '退出成功', onDone: close })
 *
 * Gives the answer, or nothing after a failure.
 */
export async function runWithOverlay<T>(
  text: string,
  call: Promise<T>,
  { doneText, onDone, failedText }: Ending<T> = {},
): Promise<T | undefined> {
  const close = showLoading(text)
  let answer: T
  try {
    answer = await authorized(call, { failedText })
  } catch {
    return undefined
  } finally {
    close()
  }
  if (doneText) showToast(doneText)
  onDone?.(answer)
  return answer
}
