/** "¥ 1234.50 元", with the figure standing out. */
export function Yuan({ amount = 0, className }: { amount?: number; className: string }) {
  return (
    <span className="ml-auto whitespace-nowrap">
      ¥ <b className={`font-semibold tabular-nums ${className}`}>{amount.toFixed(2)}</b> 元
    </span>
  )
}
