import type { ReactNode } from 'react'
import { RowArrow } from '#/widgets/icons/row-arrow'

export interface TileProps {
  label?: string
  prefix?: ReactNode
  /** An icon, or an `IconButton` when it does something of its own. `null` leaves out the arrow. */
  suffixIcon?: ReactNode
  /** Keeps the room of the suffix also without an icon, so that rows line up. */
  suffixHold?: boolean
}

/** For a row that has no controller, and so nothing that knows whether it is required. */
export interface MarkedTileProps extends TileProps {
  /** Draws the red dot behind the label. */
  required?: boolean
}

interface RowProps extends MarkedTileProps {
  /** Makes one button of the whole row, with an arrow at its end. */
  onPressed?: () => void
  /** The field that a tap on the label leads into. */
  fieldId?: string
  children: ReactNode
}

/** A labelled row of a form: what is in front, the body, and an icon at the end. */
export function Tile({
  label,
  required,
  prefix,
  onPressed,
  fieldId,
  suffixIcon = onPressed && <RowArrow />,
  suffixHold = true,
  children,
}: RowProps) {
  const Label = fieldId ? 'label' : 'div'
  const content = (
    <>
      {(prefix || label) && (
        <Label
          htmlFor={fieldId}
          // Without a mark it keeps the room of one, where others in its group have one.
          className={`flex min-h-12.5 shrink-0 items-center pr-1.25 pl-3.25 ${required ? '' : 'group-has-[[aria-label=必填]]/rows:pr-3.75'}`}
        >
          {prefix}
          {label}
          {label && required && (
            <i role="img" aria-label="必填" className="ml-0.5 size-2 rounded-full bg-danger" />
          )}
        </Label>
      )}
      <div className="relative min-h-12.5 min-w-0 flex-1 first:ml-2">{children}</div>
    </>
  )
  return (
    <div className="relative flex w-full items-start bg-card text-left text-base">
      {onPressed ? (
        // Takes the taps of the whole row, but those on a button at its end.
        <button
          type="button"
          className="flex min-w-0 flex-1 items-start text-left before:absolute before:inset-0 active:before:bg-hint/10"
          onClick={onPressed}
        >
          {content}
        </button>
      ) : (
        content
      )}
      {(suffixIcon || suffixHold) && (
        // An `IconButton` is wider than its icon, and takes no more room for that.
        <div className="mx-1.25 flex min-h-12.5 min-w-8 shrink-0 items-center justify-center [&>.size-11]:-mx-1.25 [&>svg]:pointer-events-none">
          {suffixIcon}
        </div>
      )}
    </div>
  )
}
