import { moment2 } from '#/base/dates/relative-dates'
import { useClock } from '#/common/clock/use-clock'

interface TimeTextProps {
  time?: Date
  format?: (time: Date | undefined) => string | undefined
}

/** A time as seen from now, "刚刚" or "昨天 14:03", which changes while it stands there. */
export function TimeText({ time, format = moment2 }: TimeTextProps) {
  return useClock(() => format(time))
}
