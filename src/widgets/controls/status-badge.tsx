import { readable, translucent } from '#/base/colors'

interface StatusBadgeProps {
  color: string
  /** Lightly, in the same colour. */
  isFilled?: boolean
  children: string
}

/** What somebody or something is at the moment, in a box of its colour. */
export function StatusBadge({ color, isFilled, children }: StatusBadgeProps) {
  return (
    <span
      className="shrink-0 rounded border border-current/45 px-1.25 py-px text-xs leading-4"
      style={{
        color: readable(color),
        background: isFilled ? translucent(color, '10%') : undefined,
      }}
    >
      {children}
    </span>
  )
}
