import type { ReactNode } from 'react'
import { useController } from '#/base/use-controller'
import { useNotifier } from '#/base/use-notifier'
import type { ValueController } from '#/base/value-controller'
import type { RouteResult } from '#/models/route-result'
import { applyRouteResult } from './apply-route-result'
import { Tile, type TileProps } from './tile'

export interface ChoiceTileProps<T> extends TileProps {
  controller?: ValueController<T>
  hintText?: string
  /** What the row shows of its value. Where it gives nothing, the hint stands. */
  valueFormatter?: (value: T) => ReactNode
  readOnly?: boolean
  /** Hears of every choice of the user; nothing stands for an emptied row. */
  onValueChanged?: (value: T | undefined) => void
}

interface PickerProps<T> {
  /** Opens the picker on the row's value, and gives how it was left. */
  onShowPicker: (value: T | undefined) => Promise<RouteResult<T> | undefined>
}

/** A row whose value is picked: the whole of it is one button that opens the picker. */
export function ChoiceTile<T>({
  controller: given,
  hintText,
  valueFormatter = String,
  readOnly,
  onValueChanged,
  onShowPicker,
  ...tile
}: ChoiceTileProps<T> & PickerProps<T>) {
  const controller = useController(given)
  const value = useNotifier(controller, ({ value }) => value)

  async function choose() {
    applyRouteResult(await onShowPicker(controller.value), controller, onValueChanged)
  }

  return (
    <Tile {...tile} disabled={readOnly} onPressed={choose}>
      <div className="flex min-h-12.5 items-center justify-end py-2 text-right [overflow-wrap:anywhere]">
        {(value !== undefined && valueFormatter(value)) || (
          <span className="text-hint">{hintText}</span>
        )}
      </div>
    </Tile>
  )
}
