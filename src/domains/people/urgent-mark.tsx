import { readable } from '#/base/colors'
import { palette } from '#/base/palette'
import { UrgentStatus } from '#/models/values/statuses'

const urgentColors = new Map([
  [UrgentStatus.urgent, palette.orange],
  [UrgentStatus.topmost, palette.green],
  [UrgentStatus.complaint, palette.red],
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
