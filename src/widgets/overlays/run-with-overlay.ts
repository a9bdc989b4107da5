import { authorized } from '#/common/session/failures'
import { showLoading } from './dialogs'

/**
 * Covers the screen while a call runs. Gives its answer, or nothing after a failure, of which the
 * user has then been told:
 *
 *     const saved = await runWithOverlay('正在保存...', storeApi.save(store))
 *     if (!saved) return
 */
export async function runWithOverlay<T>(text: string, call: Promise<T>): Promise<T | undefined> {
  const close = showLoading(text)
  try {
    return await authorized(call)
  } catch {
    return undefined
  } finally {
    close()
  }
}
