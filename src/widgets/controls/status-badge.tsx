import { readable, translucent } from '#/base/colors'

interface StatusBadgeProps {
  color: string
  children: string
}

/** What somebody or something is at the moment, in a box of its colour. */
export function StatusBadge({ color, children }: StatusBadgeProps) {
  return (
    <span
      className="shrink-0 rounded border border-current/45 px-1.25 py-px text-xs leading-4"
      style={{ color: readable(color), background: translucent(color, '10%') }}
    >
      {children}
    </span>
  )
}
