import type { Sending } from '#/api/client/sendings'
import { confirm } from './dialogs'

/** Asks before the same is sent again. */
export async function confirmRepeat({ foundIn }: Sending) {
  const isAgreed = await (foundIn
    ? confirm('确认再次提交?', { message: `刚才已经提交过同样的内容，请在“${foundIn}”中查看。` })
    : confirm('上次提交可能已经成功\n是否已经核对，确认再次提交？'))
  return !!isAgreed
}
