import type { Close } from '#/common/navigation/route-types'
import { districtUtils } from '#/common/reference/district-utils'
import type { MapProvider } from '#/platform/maps/map-provider'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { KeyedListView } from '#/widgets/lists/keyed-list-view'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import type { DistrictInfo } from './place-search'

interface DistrictItem {
  id?: number
  name: string
  /** None for a province itself. */
  provinceName?: string
}

interface DistrictListPickerProps {
  provider: MapProvider
  locatedCity?: DistrictInfo
  close: Close<DistrictInfo>
}

/** All provinces and cities from A to Z. */
export function DistrictListPicker({ provider, locatedCity, close }: DistrictListPickerProps) {
  async function choose(item: DistrictItem) {
    // Where the map finds no such city, or cannot be asked, the list stays without a word.
    const call = locate(provider, item).catch(() => undefined)
    const city = await runWithOverlay('加载中...', call)
    if (city) close(city)
  }

  return (
    <Screen header={<AppBar centerTitle={false} title="请选择城市" />}>
      {locatedCity && (
        <button
          type="button"
          className="mb-2 min-h-12.5 shrink-0 px-4 text-left text-base shadow-sm active:bg-hint/10"
          onClick={() => close(locatedCity)}
        >
          当前定位城市: <span className="text-accent">{locatedCity.name}</span>
        </button>
      )}
      <KeyedListView items={loadDistricts} onItemPressed={choose} />
    </Screen>
  )
}

async function loadDistricts() {
  const items: DistrictItem[] = []
  for (const { id, name: provinceName = '' } of await districtUtils.getDistricts()) {
    const cities = id ? await districtUtils.getDistricts(id) : []
    items.push(
      { id, name: provinceName },
      ...cities.map(({ id, name = '' }) => ({ id, name, provinceName })),
    )
  }
  return items
}

async function locate(provider: MapProvider, { name, provinceName }: DistrictItem) {
  const inProvince = provinceName ? await provider.geocode(`${name} ${provinceName}`) : undefined
  const latLng = inProvince ?? (await provider.geocode(name))
  return latLng && { name, searchCity: await provider.cityAt(latLng), latLng }
}
