import { showToast } from '#/common/navigation/toast'
import { writeToClipboard } from '#/platform/clipboard'

/** Copies a text and says so, or that it failed. */
export async function copyText(text: string | undefined, message = '复制成功') {
  try {
    await writeToClipboard(text ?? '')
    showToast(message)
    return true
  } catch {
    showToast('复制失败, 请重试!')
    return false
  }
}
