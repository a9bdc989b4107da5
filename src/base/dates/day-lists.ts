/** "星期一至星期三,星期五" for the weekdays 1 (Monday) to 7. */
export function weekdaysText(days: readonly number[] | undefined) {
  const text = runsText(days, day => `星期${'一二三四五六天'.charAt(day - 1)}`)
  return text === '星期六,星期天' ? '周末' : text
}

/** "1号至3号,15号" for days of the month. */
export function monthDaysText(days: readonly number[] | undefined) {
  return runsText(days, day => `${day}号`)
}

function runsText(days: readonly number[] | undefined, name: (day: number) => string) {
  if (!days?.length) return undefined
  const runs: { first: number; last: number }[] = []
  for (const day of [...new Set(days)].sort((a, b) => a - b)) {
    const run = runs.at(-1)
    if (run?.last === day - 1) run.last = day
    else runs.push({ first: day, last: day })
  }
  return runs
    .map(({ first, last }) => {
      if (first === last) return name(first)
      return name(first) + (last === first + 1 ? ',' : '至') + name(last)
    })
    .join(',')
}
