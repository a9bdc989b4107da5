/*
 * Derives age, days to go, zodiac and constellation from the text of a birthday. Age and days to
 * go also read the clock, in local time, so their results change from day to day.
 */
import { day, midnight } from './time'

/** All take a birthday such as "1975-03-09"; an unknown one, "", gives no number. */
const parts = (birthday: string) => {
  const [year = NaN, month = NaN, date = NaN] = birthday ? birthday.split('-').map(Number) : []
  return { year, month, date }
}

export function ageOf(birthday: string) {
  const { year, month, date } = parts(birthday)
  const today = new Date()
  const isAhead = new Date(today.getFullYear(), month - 1, date) > today
  return today.getFullYear() - year - (isAhead ? 1 : 0)
}

export function daysToBirthday(birthday: string) {
  const { month, date } = parts(birthday)
  const today = midnight()
  const inYear = (year: number) => new Date(year, month - 1, date).getTime() / 1000
  const year = new Date().getFullYear()
  const next = inYear(year) < today ? inYear(year + 1) : inYear(year)
  // A change of clocks can leave the span an hour off whole days; rounding absorbs it.
  return Math.round((next - today) / day)
}

/** 0 for the rat, as in 2020. */
export const zodiacOf = (birthday: string) => (parts(birthday).year + 8) % 12

/**
 * With two digits each, text order is date order: 12-25 passes all 12 starts and 12 % 12 is 0,
 * just as for 01-05, which passes none.
 */
const signStarts = '01-20 02-19 03-21 04-20 05-21 06-22 07-23 08-23 09-24 10-24 11-23 12-22'.split(
  ' ',
)

/** 0 for Capricorn, which begins in December. */
export const constellationOf = (birthday: string) =>
  birthday ? signStarts.filter(start => start <= birthday.slice(5)).length % 12 : NaN
