import type { ReactNode } from 'react'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import type { RouteResult } from '#/models/route-result'
import { TextTile } from '#/widgets/form/text-tile'
import type { TileProps } from '#/widgets/form/tile'
import type { PopupOptions } from '#/widgets/overlays/bottom-popup'

export interface ChoiceTileProps<T> extends TileProps {
  controller: ValueController<T>
  hintText?: string
  /** What the row shows of its value. Where it gives nothing, the hint stands. */
  valueFormatter?: (value: T) => ReactNode
  /** Leaves a plain value. */
  readOnly?: boolean
  /** Hears of every choice of the user, also of the same one again; nothing stands for an emptied row. */
  onValueChanged?: (value: T | undefined) => void
}

interface PickerProps<T> {
  /** Opens the picker on the row's value, and gives how it was left. */
  onShowPicker: (
    value: T | undefined,
    popup: PopupOptions,
  ) => Promise<RouteResult<T | undefined> | undefined>
}

/** A row whose value is picked: the whole of it is one button that opens the picker. */
export function ChoiceTile<T>({
  controller: given,
  hintText,
  readOnly,
  onValueChanged,
  onShowPicker,
  ...tile
}: ChoiceTileProps<T> & PickerProps<T>) {
  const [controller, value] = useController(given)

  async function choose() {
    const popup = { title: hintText, isRequired: controller.isRequired }
    const result = await onShowPicker(value, popup)
    if (!result || result.action === 'cancel') return
    controller.value = result.action === 'confirm' ? result.data : undefined
    onValueChanged?.(controller.value)
  }

  return (
    <TextTile
      {...tile}
      controller={controller}
      hintText={<span className="text-hint">{hintText}</span>}
      onBodyPressed={readOnly ? undefined : choose}
    />
  )
}
