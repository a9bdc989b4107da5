export const hour = 3600
export const day = 24 * hour

/** Times travel as whole seconds. */
export const now = () => Math.floor(Date.now() / 1000)

/** The start of today, or of the day so many days later. */
export function midnight(days = 0) {
  const today = new Date()
  today.setHours(0, 0, 0, 0)
  return Math.floor(today.setDate(today.getDate() + days) / 1000)
}

/** So many seconds ago, moved into the working hours of its day unless that is today. Keeps the order. */
export function officeTimeAgo(seconds: number) {
  const time = now() - seconds
  const start = new Date(time * 1000).setHours(0, 0, 0, 0) / 1000
  return time >= midnight() ? time : Math.floor(start + 8.5 * hour + (time - start) / 2)
}

/** "2021-03-09", as days travel in requests. */
export const dayText = (time: number) => new Date(time * 1000).toLocaleDateString('sv-SE')

/** "2021-03-09 14:30:00", as some answers give their moments. */
export const timeText = (time: number) => new Date(time * 1000).toLocaleString('sv-SE')

/** Whether a time lies in a range of such days, both included; a missing end is open. */
export function inDays(time: number, from?: string, to?: string) {
  const day = dayText(time)
  return (!from || day >= from) && (!to || day <= to)
}

/** Of "2021-03-09 14:30:00", as moments travel in requests. */
export const timeOf = (text: string) => new Date(text.replace(' ', 'T')).getTime() / 1000

/** When a day such as "2021-03-09" begins. */
export const startOf = (day: string) => timeOf(`${day} 00:00:00`)
