import type { Kind } from './record'
import { seconds } from './record-kinds'

const ahead = 8 * 3600_000

/** A date that says what China's clocks say at that moment, wherever the phone is. */
export const inChina = (moment: Date) =>
  // By way of a text without a zone: the phone's own clock may be changed in the hours between.
  new Date(new Date(moment.getTime() + ahead).toISOString().slice(0, -1))

/**
 * For answers: the day or the hour that was agreed on, as whole seconds since the epoch. Requests name
 * it by the calendar, so a phone abroad would else move a contract by a day with each save.
 */
export const chinaTime: Kind<Date> = {
  ...seconds,
  read(json) {
    const moment = seconds.read(json)
    return moment && inChina(moment)
  },
}
