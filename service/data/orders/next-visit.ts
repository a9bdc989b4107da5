/*
 * Finds the next occurrence of a repeating rule by walking day by day from its start, testing each
 * date with `isDue` and returning the first one after the given moment. Times go in and out in
 * seconds, while dates are built in local time.
 */
import type { Rule } from './order-records'

type Rhythm = Pick<
  Rule,
  'cycletype' | 'cycleinterval' | 'cycleday' | 'cycletime' | 'starttime' | 'weekendpostponed'
>

/**
 * Monday is 1 and Sunday 7, where `getDay` gives Sunday 0.
 */
const weekday = (date: Date) => date.getDay() || 7

/** When a rule next comes round after that moment; 0 if it does not within ten years. */
export function nextVisit(rule: Rhythm, after: number) {
  if (rule.starttime > after) return rule.starttime
  const start = new Date(rule.starttime * 1000)
  const [hours, minutes] = rule.cycletime.split(':').map(Number)
  for (let days = 1; days < 3660; days++) {
    // Day numbers past the end of a month roll over into the next.
    const date = new Date(
      start.getFullYear(),
      start.getMonth(),
      start.getDate() + days,
      hours,
      minutes,
    )
    if (!isDue(rule, start, date, days)) continue
    // Saturday moves by two days and Sunday by one, both to Monday. This must precede the
    // comparison: searching from Sunday, a Saturday visit still counts as Monday's.
    if (rule.weekendpostponed && weekday(date) > 5) date.setDate(date.getDate() + 8 - weekday(date))
    const time = date.getTime() / 1000
    if (time > after) return time
  }
  return 0
}

function isDue(
  { cycletype, cycleinterval, cycleday }: Rhythm,
  start: Date,
  date: Date,
  days: number,
) {
  // An empty string gives [0], which matches no weekday or date.
  const chosen = cycleday.split(',').map(Number)
  if (cycletype === 1) return days % cycleinterval === 0
  if (cycletype === 2) {
    // Weeks change on Monday: from a Wednesday, day 4 gives 6 / 7, still week 0, and day 5 gives
    // week 1.
    const weeks = Math.floor((days + weekday(start) - 1) / 7)
    return weeks % cycleinterval === 0 && chosen.includes(weekday(date))
  }
  const months =
    (date.getFullYear() - start.getFullYear()) * 12 + date.getMonth() - start.getMonth()
  return months % cycleinterval === 0 && chosen.includes(date.getDate())
}
