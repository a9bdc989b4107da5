/*
 * Holds the fixed lists that describe a person and finds two of them from a date. Gender,
 * household and animal are built by `valueClass`; constellations also carry their days, so they
 * are a plain array that is searched by `withCode`. Each list is in the order of its `values`,
 * which need not be that of the codes.
 */
import { format } from '#/base/dates/dates'
import { withCode } from './codes'
import { type Basic, valueClass } from './value-class'

export const Gender = valueClass([
  [2, '女', 'female'],
  [1, '男', 'male'],
])
export type Gender = (typeof Gender.values)[number]

export const Hukou = valueClass([
  [0, '城镇户口', 'town'],
  [1, '农村户口'],
])
export type Hukou = (typeof Hukou.values)[number]

/**
 * The codes are places in the twelve-year cycle, and `Animal.fromDate` looks its remainder up
 * among them.
 */
const animals = valueClass([
  [0, '鼠'],
  [1, '牛'],
  [2, '虎'],
  [3, '兔'],
  [4, '龙'],
  [5, '蛇'],
  [6, '马'],
  [7, '羊'],
  [8, '猴'],
  [9, '鸡'],
  [10, '狗'],
  [11, '猪'],
])

/**
 * For 2021, `fromDate` gets 2017 % 12 = 1, the code of 牛.
 */
export const Animal = {
  ...animals,
  /** The year 4 was a year of the rat. */
  fromDate: (date: Date) => animals.parse((date.getFullYear() - 4) % 12),
}
export type Animal = (typeof Animal.values)[number]

/** The first and the last day are written "MM.dd". */
export interface Constellation extends Basic {
  /**
   * Both days belong to the span. With two digits each for month and day, comparing them as text
   * gives the order of the calendar.
   */
  readonly start: string
  readonly end: string
}

/**
 * Its start is the larger text of the two, so no day can lie between them; `fromDate` needs it by
 * name as the fallback.
 */
const capricorn: Constellation = { code: 0, name: '摩羯', start: '12.22', end: '01.19' }

/**
 * The list starts in spring but code 0 is capricorn, so a place in it is not a code.
 */
const constellations: readonly Constellation[] = [
  { code: 3, name: '白羊', start: '03.21', end: '04.19' },
  { code: 4, name: '金牛', start: '04.20', end: '05.20' },
  { code: 5, name: '双子', start: '05.21', end: '06.21' },
  { code: 6, name: '巨蟹', start: '06.22', end: '07.22' },
  { code: 7, name: '狮子', start: '07.23', end: '08.22' },
  { code: 8, name: '处女', start: '08.23', end: '09.22' },
  { code: 9, name: '天秤', start: '09.23', end: '10.23' },
  { code: 10, name: '天蝎', start: '10.24', end: '11.22' },
  { code: 11, name: '射手', start: '11.23', end: '12.21' },
  capricorn,
  { code: 1, name: '水瓶', start: '01.20', end: '02.18' },
  { code: 2, name: '双鱼', start: '02.19', end: '03.20' },
]

export const Constellation = {
  values: constellations,
  parse: (code: number | undefined) => withCode(constellations, code),
  fromDate(date: Date) {
    // "01.05" comes before "01.20" and "12.25" after "12.21", so neither matches a span and both
    // end at capricorn.
    const day = format(date, 'MM.dd')
    // Only capricorn lies across the new year.
    return constellations.find(({ start, end }) => start <= day && day <= end) ?? capricorn
  },
  /** "白羊座(03.21 - 04.19)". */
  formatter: ({ name, start, end }: Constellation) => `${name}座(${start} - ${end})`,
}
