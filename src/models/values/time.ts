import { format } from '#/base/dates/dates'
import { parseWhole } from '#/base/parse-number'

/** A time of day. `<` and `>` compare two of them. */
export class Time {
  constructor(
    readonly hour = 0,
    readonly minute = 0,
    readonly second = 0,
  ) {}

  /** Takes "8" and "08:30" too; what is missing or no number counts as 0. */
  static parse(text = '') {
    return new Time(...text.split(':', 3).map(piece => parseWhole(piece) ?? 0))
  }

  static of(date: Date) {
    return new Time(date.getHours(), date.getMinutes(), date.getSeconds())
  }

  format(pattern = 'HH:mm:ss') {
    return format(this.toDate(), pattern)
  }

  /** On a day on which no clock was put forward or back. */
  toDate() {
    return new Date(2020, 4, 21, this.hour, this.minute, this.second)
  }

  valueOf() {
    return (this.hour * 60 + this.minute) * 60 + this.second
  }
}
