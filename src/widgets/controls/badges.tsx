import { readable } from '#/base/colours'
import { UrgentStatus } from '#/models/values/statuses'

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
      style={{ color: readable(color), background: isFilled ? `${color}1a` : undefined }}
    >
      {children}
    </span>
  )
}

const urgentColors = new Map([
  [UrgentStatus.urgent, '#ff9800'],
  [UrgentStatus.topmost, '#4caf50'],
  [UrgentStatus.complaint, '#f44336'],
])

/** "[紧急] " in front of a name; nothing for who is not urgent. */
export function UrgentMark({ urgent, isLarge }: { urgent?: UrgentStatus; isLarge?: boolean }) {
  const color = urgent && urgentColors.get(urgent)
  if (!color) return null
  return (
    <span
      className={`mr-1 ${isLarge ? 'text-base' : 'text-xs'}`}
      style={{ color: readable(color) }}
    >
      [{urgent.name}]
    </span>
  )
}
