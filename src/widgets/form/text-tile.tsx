import type { ReactNode } from 'react'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { choiceText } from '#/models/values/choice'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { type MarkedTileProps, Tile } from './tile'

interface TextTileProps<T> extends MarkedTileProps {
  controller?: ValueController<T>
  /** What the row shows of its value. Where it gives nothing, the hint stands. */
  valueFormatter?: (value: T) => ReactNode
  hintText?: ReactNode
  textAlign?: 'start' | 'end'
  /** Lets a long text shrink and take a second line, but no third one. */
  isAutoSizeText?: boolean
  /** Makes one button of the whole row. */
  onBodyPressed?: () => void
}

/** A row that shows its value and lets nobody type into it. */
export function TextTile<T>({
  controller: given,
  valueFormatter = choiceText,
  hintText,
  required,
  textAlign = 'end',
  isAutoSizeText,
  onBodyPressed,
  ...tile
}: TextTileProps<T>) {
  const [, value, isRequired] = useController(given)
  const text = (value !== undefined && valueFormatter(value)) || hintText
  return (
    <Tile
      {...tile}
      // A value that only stands here asks nothing of the user.
      required={required ?? (isRequired && !!onBodyPressed)}
      onPressed={onBodyPressed}
    >
      <div
        className={`flex min-h-12.5 items-center py-2 pl-2 ${textAlign === 'end' ? 'justify-end text-right' : ''}`}
      >
        {isAutoSizeText && typeof text === 'string' ? (
          <AutoSizeText maxLines={2}>{text}</AutoSizeText>
        ) : (
          text
        )}
      </div>
    </Tile>
  )
}
