/** "1天1小时1分1秒", without the parts that are zero. */
export function durationText(seconds: number) {
  const parts: [number, string][] = [
    [seconds / 86_400, '天'],
    [(seconds / 3600) % 24, '小时'],
    [(seconds / 60) % 60, '分'],
    [seconds % 60, '秒'],
  ]
  return (
    parts.map(([count, unit]) => (count >= 1 ? Math.floor(count) + unit : '')).join('') || '0秒'
  )
}
