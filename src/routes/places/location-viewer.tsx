import type { RouteProps } from '#/common/navigation/route-types'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { LocationGate } from './location-gate'
import { MapArea } from './map-area'

export function LocationViewer({ args }: RouteProps<'/location/view'>) {
  return (
    <Screen header={<AppBar centerTitle title="地图" />}>
      <LocationGate>
        {provider => <MapArea provider={provider} point={args.latLng} className="flex-1" />}
      </LocationGate>
    </Screen>
  )
}
