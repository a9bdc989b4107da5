/** The first day of the month that lies so many after that of this date. */
export function startOfMonth(date: Date, later = 0) {
  return new Date(date.getFullYear(), date.getMonth() + later, 1)
}

/** The same day so many months later. One that the month lacks carries over into the next. */
export function addMonths(date: Date, months: number) {
  return new Date(date.getFullYear(), date.getMonth() + months, date.getDate())
}
