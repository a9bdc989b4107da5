import type { ReactNode } from 'react'

export interface TileProps {
  label?: string
  /** Draws the red dot behind the label. */
  required?: boolean
  prefix?: ReactNode
  /** An icon, or an `IconButton` when it does something of its own. */
  suffixIcon?: ReactNode
  /** Keeps the room of the suffix also without an icon, so that rows line up. */
  suffixHold?: boolean
  onLabelPressed?: () => void
}

/** A labelled row of a form: what is in front, the body, and an icon at the end. */
export function Tile({
  label,
  required,
  prefix,
  suffixIcon,
  suffixHold = true,
  onLabelPressed,
  children,
}: TileProps & { children: ReactNode }) {
  const Label = onLabelPressed ? 'button' : 'span'
  return (
    <div className="flex items-start bg-card pl-2 text-base">
      {(prefix || label || required) && (
        <div className="mx-1.25 flex min-h-12.5 shrink-0 items-center">
          {prefix}
          {label && <Label onClick={onLabelPressed}>{label}</Label>}
          {required && <i className="ml-0.5 size-2 rounded-full bg-danger" />}
        </div>
      )}
      <div className="min-h-12.5 min-w-0 flex-1">{children}</div>
      {(suffixIcon || suffixHold) && (
        <div className="mx-1.25 flex min-h-12.5 min-w-8 items-center justify-center">
          {suffixIcon}
        </div>
      )}
    </div>
  )
}
