import { dayNumber, format, weekdayName } from './dates'

const nearDays = new Map([
  [-2, '前天'],
  [-1, '昨天'],
  [0, '今天'],
  [1, '明天'],
  [2, '后天'],
])

const nearWeeks = new Map([
  [-1, '上'],
  [0, ''],
  [1, '下'],
])

/** "昨天", "周四", "下周一"; days further away are written with the pattern. */
export function human<D extends Date | undefined>(
  date: D,
  pattern = 'dd',
  showWeek = true,
): string | (D & undefined) {
  return (
    date && (nearDay(date) ?? (showWeek ? nearWeekday(date) : undefined) ?? format(date, pattern))
  )
}

function nearDay(date: Date) {
  return nearDays.get(dayNumber(date) - dayNumber(new Date()))
}

function nearWeekday(date: Date) {
  const week = nearWeeks.get(weekNumber(date) - weekNumber(new Date()))
  return week === undefined ? undefined : week + weekdayName(date)
}

/** Weeks begin on Monday, and day 0 was a Thursday. */
function weekNumber(date: Date) {
  return Math.floor((dayNumber(date) + 3) / 7)
}

/** "昨天 14:03". What lies ahead reads "刚刚" too: the clocks of phone and service differ. */
export function moment2<D extends Date | undefined>(
  date: D,
  { ymd = 'MM-dd', hms = 'HH:mm', showWeek = true } = {},
): string | (D & undefined) {
  return (
    date &&
    (Date.now() - date.getTime() <= 60_000
      ? '刚刚'
      : `${human(date, ymd, showWeek)} ${format(date, hms)}`)
  )
}

/** How far away a moment is: "3 小时前", "2 天内". */
export function moment(date: Date) {
  const ahead = date.getTime() - Date.now()
  return distance(Math.abs(ahead) / 1000) + (ahead > 0 ? '内' : '前')
}

function distance(seconds: number) {
  const minutes = seconds / 60
  const hours = minutes / 60
  const days = hours / 24
  if (seconds < 45) return '几秒'
  if (seconds < 90) return '1 分钟'
  if (minutes < 45) return `${Math.round(minutes)} 分钟`
  if (minutes < 90) return '1 小时'
  if (hours < 24) return `${Math.round(hours)} 小时`
  if (hours < 48) return '1 天'
  if (days < 30) return `${Math.round(days)} 天`
  if (days < 60) return '1 个月'
  if (days < 365) return `${Math.round(days / 30)} 个月`
  if (days < 730) return '1 年'
  return `${Math.round(days / 365)} 年`
}
