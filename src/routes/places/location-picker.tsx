import { useState } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { pushPage } from '#/common/navigation/navigator'
import type { Close, RouteProps } from '#/common/navigation/route-types'
import type { LatLng, LocationInfo } from '#/models/places/location-info'
import type { MapProvider, Place } from '#/platform/maps/map-provider'
import { SearchField } from '#/widgets/controls/fields/search-field'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import CaretDown from '~icons/ph/caret-down-fill'
import MapPin from '~icons/ph/map-pin'
import { DistrictListPicker } from './district-list-picker'
import { LocationGate } from './location-gate'
import { locationOfPlace } from './location-of-place'
import { MapArea } from './map-area'
import { PlaceList } from './place-list'
import { type DistrictInfo, PlaceSearch } from './place-search'

export function LocationPickerRoute({ args, close }: RouteProps<'/location/pick'>) {
  const stored = args.location?.latLng
  // A record without a point may hold zeros for it, which lie in the Atlantic.
  const point = stored?.latitude || stored?.longitude ? stored : undefined
  return (
    <Screen header={<AppBar centerTitle={false} title="请选择地址" />} className="bg-card">
      <LocationGate>
        {provider => <LocationPicker provider={provider} point={point} close={close} />}
      </LocationGate>
    </Screen>
  )
}

interface LocationPickerProps {
  provider: MapProvider
  point?: LatLng
  close: Close<LocationInfo>
}

function LocationPicker({ provider, point, close }: LocationPickerProps) {
  const [search] = useState(() => new PlaceSearch(provider))

  async function pick(place: Place) {
    close(await runWithOverlay('加载中...', locationOfPlace(place)))
  }

  return (
    <>
      <SearchBar provider={provider} search={search} />
      <MapArea
        provider={provider}
        point={point}
        className="h-[66.67vw] max-h-[45%] shrink-0"
        onReady={map => search.start(map)}
        onMoved={center => search.onMoved(center)}
      />
      <PlaceList search={search} onPicked={pick} />
    </>
  )
}

function SearchBar({ provider, search }: { provider: MapProvider; search: PlaceSearch }) {
  const isStarted = useNotifier(search, ({ isStarted }) => isStarted)
  const city = useNotifier(search, ({ city }) => city)
  // Each choice of a city brings a new, empty field.
  const [choices, setChoices] = useState(0)

  async function chooseCity() {
    const chosen = await pushPage<DistrictInfo>(close => (
      <DistrictListPicker provider={provider} locatedCity={search.locatedCity} close={close} />
    ))
    if (!chosen) return
    setChoices(choices + 1)
    await search.setCity(chosen)
  }

  return (
    <div className="flex shrink-0 items-center py-1 pr-3">
      <button
        type="button"
        disabled={!isStarted}
        className="flex min-h-11 max-w-[38%] items-center gap-1 px-3 text-accent enabled:active:opacity-60 disabled:text-hint"
        onClick={chooseCity}
      >
        {!isStarted && <MapPin className="size-5 shrink-0" />}
        <span className="truncate">{isStarted ? (city?.name ?? '请选择城市') : '定位中...'}</span>
        {isStarted && <CaretDown className="size-3 shrink-0" />}
      </button>
      <div className="min-w-0 flex-1">
        <SearchField
          key={choices}
          hintText="查找小区/大厦/街道等"
          onChanged={text => search.setKeyword(text)}
          onSubmitted={text => {
            search.setKeyword(text)
            void search.refresh()
          }}
        />
      </div>
    </div>
  )
}
