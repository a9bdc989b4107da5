import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { Switch } from '#/widgets/controls/switch'
import { Tile, type TileProps } from './tile'

interface SwitchTileProps<T> extends TileProps {
  controller: ValueController<T>
  falseValue: T
  tureValue: T
  /** What stands beside the switch, if anything. */
  valueFormatter?: (value: T) => string
}

/** A row to switch between two values. A tap anywhere on it does. */
export function SwitchTile<T>({
  controller: given,
  falseValue,
  tureValue,
  valueFormatter,
  ...tile
}: SwitchTileProps<T>) {
  const [controller, value] = useController(given)
  const shown = value ?? falseValue

  function change(isOn: boolean) {
    controller.value = isOn ? tureValue : falseValue
  }

  return (
    <label className="block">
      <Tile {...tile} suffixHold={false}>
        <div className="flex min-h-12.5 items-center gap-2 pr-3 pl-2 text-right">
          <AutoSizeText>{valueFormatter?.(shown) ?? ''}</AutoSizeText>
          <Switch checked={shown === tureValue} onChange={change} />
        </div>
      </Tile>
    </label>
  )
}

/** A row to switch something on or off. */
export function FlagTile(props: Omit<SwitchTileProps<boolean>, 'falseValue' | 'tureValue'>) {
  return <SwitchTile {...props} falseValue={false} tureValue />
}
