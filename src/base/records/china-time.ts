import type { Kind } from './record'
import { seconds } from './record-kinds'

const minutesAhead = 8 * 60

/** The same moment as a date that says what China's clocks do, wherever the phone is. */
export const inChina = (moment: Date) =>
  new Date(moment.getTime() + (minutesAhead + moment.getTimezoneOffset()) * 60_000)

/**
 * For answers: the day or the hour that was agreed on, as whole seconds since the epoch. Requests name
 * it by the calendar, so a phone abroad would move a contract by a day each time it is saved.
 */
export const chinaTime: Kind<Date> = {
  ...seconds,
  read(json) {
    const moment = seconds.read(json)
    return moment && inChina(moment)
  },
}
