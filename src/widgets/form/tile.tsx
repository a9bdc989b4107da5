import type { ReactNode } from 'react'
import CaretRight from '~icons/ph/caret-right'

export interface TileProps {
  label?: string
  /** Draws the red dot behind the label. */
  required?: boolean
  prefix?: ReactNode
  /** An icon, or an `IconButton` when it does something of its own. `null` leaves out the arrow. */
  suffixIcon?: ReactNode
  /** Keeps the room of the suffix also without an icon, so that rows line up. */
  suffixHold?: boolean
}

interface RowProps extends TileProps {
  /** Makes one button of the whole row, with an arrow at its end. */
  onPressed?: () => void
  disabled?: boolean
  children: ReactNode
}

/** A labelled row of a form: what is in front, the body, and an icon at the end. */
export function Tile({
  label,
  required,
  prefix,
  onPressed,
  disabled,
  suffixIcon = onPressed && (
    <CaretRight className={`size-4.5 text-hint ${disabled ? 'opacity-40' : ''}`} />
  ),
  suffixHold = true,
  children,
}: RowProps) {
  const Row = onPressed ? 'button' : 'div'
  return (
    <Row
      type={onPressed && 'button'}
      disabled={onPressed && disabled}
      className={`flex w-full items-start bg-card pl-2 text-left text-base ${onPressed ? 'enabled:active:bg-page' : ''}`}
      onClick={onPressed}
    >
      {(prefix || label || required) && (
        <div className="mx-1.25 flex min-h-12.5 shrink-0 items-center">
          {prefix}
          {label}
          {required && (
            <i role="img" aria-label="必填" className="ml-0.5 size-2 rounded-full bg-danger" />
          )}
        </div>
      )}
      <div className="min-h-12.5 min-w-0 flex-1">{children}</div>
      {(suffixIcon || suffixHold) && (
        <div className="mx-1.25 flex min-h-12.5 min-w-8 items-center justify-center">
          {suffixIcon}
        </div>
      )}
    </Row>
  )
}
