import type { WorkerScheduleItem } from '#/models/api/order/schedule-content'
import { spanOf } from '#/models/orders/work-schedule'
import { hoursText } from '#/routes/orders/work-orders/work-order'

/** "45分钟", "1.5小时"; nothing where it is not known. */
export function lengthText(hours: number | undefined) {
  return hours && hours < 1 ? `${Math.round(hours * 60)}分钟` : hoursText(hours)
}

/** In points, of the small and narrow letters on the timeline. */
const widthOf = (text: string) =>
  [...text].reduce((sum, char) => sum + (char < '\u2000' ? 5.7 : 11.7), 0)

/** Who, how long and when, as far as there is room. "0…" tells nothing: only the name is cut. */
export function blockText(item: WorkerScheduleItem, room: number) {
  const name = [...(item.contactName ?? '--')]
  const shortened = name.map((_, count) => `${name.slice(0, count + 1).join('')}…`).reverse()
  const span = spanOf(item)
  const lines = [
    [name.join(''), ...shortened, name[0]],
    [lengthText(item.hours)],
    [span.join('-'), span[0]],
  ]
  return lines.flatMap(texts => texts.find(text => text && widthOf(text) <= room) ?? []).join('\n')
}
