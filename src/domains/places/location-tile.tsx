import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { push } from '#/common/navigation/navigator'
import { fullAddress, isInvalid, type LocationInfo } from '#/models/places/location-info'
import { IconButton } from '#/widgets/controls/icon-button'
import { InputTile } from '#/widgets/form/inputs/input-tile'
import { TextTile } from '#/widgets/form/text-tile'
import MapPin from '~icons/ph/map-pin-fill'

interface LocationTileProps {
  controller: ValueController<LocationInfo>
  label?: string
  hintText?: string
  /** Once there is a place, its address can be typed over. */
  editable?: boolean
  /** An address can be typed also without a place. */
  alwaysEditable?: boolean
}

const pin = <MapPin className="size-5.5 text-accent" />

/** A row for a place on the map. A typed address drops its names and codes, and keeps its point. */
export function LocationTile({
  controller: given,
  editable,
  alwaysEditable,
  ...tile
}: LocationTileProps) {
  const [controller, location] = useController(given)

  async function pick() {
    const picked = await push('/location/pick', { location })
    if (picked) controller.value = picked
  }

  if (alwaysEditable || (editable && !isInvalid(location))) {
    return (
      <InputTile
        {...tile}
        grows
        controller={controller}
        format={fullAddress}
        parse={text => ({ latLng: location?.latLng, customAddress: text.replaceAll('\n', ' ') })}
        suffixIcon={
          <IconButton label="在地图上选择" onPressed={pick}>
            {pin}
          </IconButton>
        }
      />
    )
  }
  return (
    <TextTile
      {...tile}
      controller={controller}
      valueFormatter={fullAddress}
      hintText={<span className="text-hint">{tile.hintText}</span>}
      suffixIcon={pin}
      onBodyPressed={pick}
    />
  )
}
