import { daysInMonth } from '#/base/dates/dates'
import { normalize, range } from '#/base/numbers'

/** Which wheels there are, by the first letters of year, month, day, hour, minute and second. */
export type PickMode = 'ym' | 'ymd' | 'hm' | 'hms' | 'ymdhm' | 'ymdhms'

/** What the wheels of a date or a time offer. */
export interface DateScale {
  pickMode: PickMode
  min?: Date
  max?: Date
  /** The hours and minutes that are offered, in ascending order. */
  hourTicks?: readonly number[]
  minuteTicks?: readonly number[]
  /** The last item of each wheel stands for no date. */
  allowInfinity?: boolean
  /** Has its place on the wheels also beyond the bounds, where they offer nothing else. */
  stored?: Date
}

/** Year, month, day, hour, minute and second, also where no wheel shows them. */
export type Fields = readonly number[]

/** Comes behind every other item. */
export const openEnd = Infinity

const earliest = new Date(1900, 0, 1)
const latest = new Date(2100, 11, 31, 23, 59, 59)
const lowest = [0, 1, 1, 0, 0, 0]

/** The places of the wheels among the fields. */
export function wheelsOf(pickMode: PickMode) {
  const first = 'ymdhms'.indexOf(pickMode)
  return Array.from(pickMode, (_, index) => first + index)
}

/** What the wheel behind the given fields offers. */
export function itemsBehind(larger: Fields, scale: DateScale): number[] {
  if (larger.includes(openEnd)) return [openEnd]
  const wheel = larger.length
  const [year = 0, month = 1] = larger
  const highest = [0, 12, daysInMonth(year, month), 23, 59, 59]
  const min = fieldsOf(scale.min ?? earliest)
  const max = fieldsOf(scale.max ?? latest)
  const [behindMin, behindMax] = [compare(larger, min), compare(larger, max)]
  const from = (behindMin ? lowest : min)[wheel] as number
  const to = (behindMax ? highest : max)[wheel] as number

  const ticks = { 3: scale.hourTicks, 4: scale.minuteTicks }[wheel] ?? range(from, to)
  const isWithin = behindMin >= 0 && behindMax <= 0
  const offered = ticks.filter(tick => isWithin && from <= tick && tick <= to)
  const stored = scale.stored && fieldsOf(scale.stored)
  const items = stored && !compare(larger, stored) ? withItem(offered, stored[wheel]) : offered
  const isShown = wheelsOf(scale.pickMode).includes(wheel)
  return scale.allowInfinity && isShown ? [...items, openEnd] : items
}

/** Below 0 where the first fields of a date come before those of another, 0 where they are the same. */
function compare(first: Fields, all: Fields) {
  const differences = first.map((field, index) => field - (all[index] as number))
  return differences.find(difference => difference !== 0) ?? 0
}

/** Where the wheels stand for a date, or for the one next to it that they offer. */
export function fieldsFor(date: Date | undefined, scale: DateScale): Fields {
  if (!date && scale.allowInfinity) return lowest.map(() => openEnd)
  const { min, max, stored } = scale
  const isStored = date && stored && !compare(fieldsOf(date), fieldsOf(stored))
  const wanted = fieldsOf(isStored ? date : normalize(date ?? new Date(), min, max))
  return fill([], scale, (items, wheel) => nearest(items, wanted[wheel] as number, scale))
}

/** Where they stand after a bound has moved. */
export function within(fields: Fields, scale: DateScale): Fields {
  const date = dateOf(fields)
  if (date) return fieldsFor(date, scale)
  return fill([], scale, (items, wheel) => nearest(items, fields[wheel] as number, scale))
}

/** Where they stand after one of them was turned: the smaller ones stay where they can. */
export function turn(fields: Fields, wheel: number, item: number, scale: DateScale): Fields {
  const wasOpen = fields[wheel] === openEnd
  return fill([...fields.slice(0, wheel), item], scale, (items, wheel) =>
    wasOpen
      ? (items.findLast(item => item !== openEnd) ?? openEnd)
      : nearest(items, fields[wheel] as number, scale),
  )
}

/** The date of the fields; those left out are at their lowest. */
export function dateOf(fields: Fields): Date | undefined {
  if (fields.includes(openEnd)) return undefined
  const [year = 0, month = 1, ...rest] = fields
  return new Date(year, month - 1, ...rest)
}

/** The first moment from `min` on that has a tick. With it as bound, no wheel is ever empty. */
export function firstTick(
  min: Date,
  { hourTicks = range(0, 23), minuteTicks = range(0, 59) }: Partial<DateScale>,
) {
  const [year = 0, month = 1, day = 1] = fieldsOf(min)
  const at = (days: number, hour: number, minute: number) =>
    new Date(year, month - 1, day + days, hour, minute)
  for (const days of [0, 1]) {
    for (const hour of hourTicks) {
      const minute = minuteTicks.find(minute => at(days, hour, minute + 1) > min)
      if (minute !== undefined) return normalize(at(days, hour, minute), min)
    }
  }
  return min
}

/** The same wheels with a date that they may not offer, so that looking at it does not change it. */
export function withDate(scale: DateScale, date: Date): DateScale {
  const { hourTicks, minuteTicks } = scale
  const [, , , hour, minute] = fieldsOf(date)
  return {
    ...scale,
    stored: date,
    // The time stays when another day is picked.
    hourTicks: hourTicks && withItem(hourTicks, hour),
    minuteTicks: minuteTicks && withItem(minuteTicks, minute),
  }
}

function withItem(items: readonly number[], item = 0) {
  return [...new Set([...items, item])].sort((a, b) => a - b)
}

function fill(
  start: Fields,
  scale: DateScale,
  choose: (items: number[], wheel: number) => number,
): Fields {
  const fields = [...start]
  while (fields.length < lowest.length) {
    fields.push(choose(itemsBehind(fields, scale), fields.length))
  }
  return fields
}

/** With an open end, a day that the month lacks becomes open too. */
function nearest(items: number[], value: number, { allowInfinity }: DateScale) {
  const item = allowInfinity
    ? (items.find(item => item >= value) ?? items.at(-1))
    : (items.findLast(item => item <= value) ?? items[0])
  return item as number
}

function fieldsOf(date: Date): Fields {
  return [
    date.getFullYear(),
    date.getMonth() + 1,
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
  ]
}
