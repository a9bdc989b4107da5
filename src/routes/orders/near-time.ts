import { inRange } from '#/base/dates/dates'
import { inChina } from '#/base/records/china-time'
import { confirm } from '#/widgets/overlays/dialogs'

const twoHours = 2 * 3600_000

/** Whether a visit begins so soon that its workers may be on their way. */
export function isNear(time: Date | undefined) {
  const now = inChina(new Date())
  return time !== undefined && inRange(time, now, new Date(now.getTime() + twoHours))
}

/** "取消" would read as cancelling the visit. */
export const askBeforeChange = (question: string) => confirm(question, { cancelText: '不了' })
