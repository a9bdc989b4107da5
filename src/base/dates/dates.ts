/** What letters of a pattern stand for; every other character is written as it is. */
const letters = {
  yyyy: (date: Date) => digits(date.getFullYear(), 4),
  MM: (date: Date) => digits(date.getMonth() + 1),
  dd: (date: Date) => digits(date.getDate()),
  HH: (date: Date) => digits(date.getHours()),
  mm: (date: Date) => digits(date.getMinutes()),
  ss: (date: Date) => digits(date.getSeconds()),
  EEEE: (date: Date) => `星期${weekday(date)}`,
  E: weekdayName,
}

function digits(number: number, length = 2) {
  return String(number).padStart(length, '0')
}

function weekday(date: Date) {
  return '日一二三四五六'.charAt(date.getDay())
}

/** An absent date gives no text, here and in the functions that follow. */
export function format<D extends Date | undefined>(
  date: D,
  pattern = 'yyyy-MM-dd HH:mm:ss',
): string | (D & undefined) {
  return (
    date &&
    pattern.replace(/yyyy|MM|dd|HH|mm|ss|EEEE|E/g, part =>
      letters[part as keyof typeof letters](date),
    )
  )
}

export function formatYMD<D extends Date | undefined>(date: D) {
  return format(date, 'yyyy-MM-dd')
}

export function formatHm<D extends Date | undefined>(date: D) {
  return format(date, 'HH:mm')
}

export function formatCn<D extends Date | undefined>(date: D) {
  return format(date, 'yyyy年MM月dd日 HH点mm分ss秒')
}

export function formatCnYMD<D extends Date | undefined>(date: D) {
  return format(date, 'yyyy年MM月dd日')
}

/** "周一" to "周日". */
export function weekdayName<D extends Date | undefined>(date: D): string | (D & undefined) {
  return date && `周${weekday(date)}`
}

/**
 * Reads "yyyy-MM-dd", with or without hyphens and with or without a time behind a "T" or a blank.
 * The time may end after its hours, with or without colons. Without a zone it is local time. A day
 * that does not exist is no date.
 */
export function tryParse(text: string | undefined): Date | undefined {
  const match = /^(\d{4})-?(\d\d)-?(\d\d)(?:[T ](.+))?$/.exec(text ?? '')
  if (!match) return undefined
  const [, year, month, day, time] = match
  // `Date` itself would take a day without a time for one in UTC, and 30 February for 1 March.
  const midnight = new Date(Number(year), Number(month) - 1, Number(day))
  if (format(midnight, 'MMdd') !== `${month}${day}`) return undefined
  if (!time) return midnight
  const clock = /^(\d\d)(?::?(\d\d)(?::?(\d\d(?:\.\d+)?))?)? ?(?:(Z)|([-+]\d\d):?(\d\d)?)?$/i.exec(
    time,
  )
  if (!clock) return undefined
  const [, hours, minutes = '00', seconds = '00', utc, zoneHours, zoneMinutes = '00'] = clock
  const zone = utc ? 'Z' : zoneHours ? `${zoneHours}:${zoneMinutes}` : ''
  return possible(new Date(`${year}-${month}-${day}T${hours}:${minutes}:${seconds}${zone}`))
}

function possible(date: Date) {
  return Number.isNaN(date.getTime()) ? undefined : date
}

/** Whole seconds since the epoch, as the service counts time. */
export function toTimestamp(date: Date) {
  return Math.trunc(date.getTime() / 1000)
}

/** The service sends 0 where there is no date. */
export function fromTimestamp(seconds: number | undefined) {
  return seconds !== undefined && seconds > 0 ? possible(new Date(seconds * 1000)) : undefined
}

export function startOfDay(date: Date) {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate())
}

export function today() {
  return startOfDay(new Date())
}

/** The start of the day that lies so many days after this one. */
export function addDays(date: Date, days: number) {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)
}

/** Counts calendar days: days on which the clock is changed are longer or shorter than others. */
export function dayNumber(date: Date) {
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000
}

export function isToday(date: Date) {
  return dayNumber(date) === dayNumber(new Date())
}

/** Months count from 1. */
export function daysInMonth(year: number, month: number) {
  return new Date(year, month, 0).getDate()
}

/** Both ends belong to the range. */
export function inRange(date: Date, start: Date, end: Date) {
  return start <= date && date <= end
}
