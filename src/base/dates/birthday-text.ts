import { formatCnYMD, today } from './dates'
import { human } from './relative-dates'

/** "1975年12月28日(明天)": when somebody was born, and when the next birthday is if it is soon. */
export function birthdayText<D extends Date | undefined>(birthday: D): string | (D & undefined) {
  return birthday && withNextBirthday(birthday)
}

function withNextBirthday(birthday: Date) {
  const inYear = (year: number) => new Date(year, birthday.getMonth(), birthday.getDate())
  const year = today().getFullYear()
  const next = inYear(year) < today() ? inYear(year + 1) : inYear(year)
  const soon = human(next, '')
  return formatCnYMD(birthday) + (soon && `(${soon})`)
}
