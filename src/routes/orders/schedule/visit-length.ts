import { hoursText } from '#/domains/orders/work-order'

/** "45分钟", "1.5小时"; nothing where it is not known. */
export function lengthText(hours: number | undefined) {
  return hours && hours < 1 ? `${Math.round(hours * 60)}分钟` : hoursText(hours)
}
