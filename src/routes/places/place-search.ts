import { ChangeNotifier } from '#/base/state/change-notifier'
import { PagedList } from '#/common/loading/paged-list'
import type { LatLng } from '#/models/places/location-info'
import type { MapProvider, MapView, Paging, Place } from '#/platform/maps/map-provider'

/** The city in which keywords are looked for. */
export interface DistrictInfo {
  readonly name: string
  /** A province is searched in the city at its middle. */
  readonly searchCity: string
  readonly latLng: LatLng
}

type Search = (paging: Paging) => Promise<Place[]>

const lastPage = 2

/** Within some ten metres. */
const isNear = (a: LatLng, b: LatLng) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude) < 0.0001

/** The places around the middle of a map, or those of a city that match a keyword. */
export class PlaceSearch extends ChangeNotifier {
  readonly places = new PagedList<Place>({
    load: async paging => ({ list: await this.#load(paging) }),
    keyOf: place => place.id,
    pageSize: 20,
    isQuiet: true,
  })

  /** What is typed counts from the next search on, until the map is dragged elsewhere. */
  keyword = ''
  isStarted = false
  city?: DistrictInfo
  /** Where the map started, unless nobody could say which city that is. */
  locatedCity?: DistrictInfo

  #map?: MapView
  #center?: LatLng
  #newest?: Search
  /** What found the places that are shown. */
  #shown?: Search

  constructor(
    private readonly provider: Pick<MapProvider, 'searchAround' | 'searchKeyword' | 'cityAt'>,
  ) {
    super()
  }

  async start(map: MapView) {
    const latLng = map.center()
    this.#map = map
    this.#center = latLng
    const name = await this.provider.cityAt(latLng).catch(() => undefined)
    if (name) this.locatedCity = { name, searchCity: name, latLng }
    this.city = this.locatedCity
    this.isStarted = true
    this.notifyListeners()
    await this.places.search(undefined)
  }

  async refresh() {
    if (this.isStarted) await this.places.refresh()
  }

  setKeyword(text: string) {
    this.keyword = text.trim()
  }

  async onMoved(center: LatLng) {
    // A map that was only zoomed, or got another size, still shows what was found.
    if (this.#center && isNear(center, this.#center)) return
    // The keyword would take the map back at once.
    this.keyword = ''
    this.#center = center
    await this.refresh()
  }

  setCity(city: DistrictInfo) {
    this.keyword = ''
    this.city = city
    this.notifyListeners()
    this.#moveTo(city.latLng)
    return this.refresh()
  }

  async #load({ page, limit }: Paging) {
    if (page > lastPage) return []
    if (page > 1) return this.#shown?.({ page, limit })

    const { provider, keyword, city } = this
    const center = this.#center
    if (!center) return []
    const search: Search = paging =>
      keyword
        ? provider.searchKeyword(keyword, city?.searchCity, paging)
        : provider.searchAround(center, paging)
    this.#newest = search
    const found = await search({ page, limit })
    if (search === this.#newest) {
      this.#shown = search
      if (keyword && found[0]) this.#moveTo(found[0].latLng)
    }
    return found
  }

  #moveTo(center: LatLng) {
    this.#center = center
    this.#map?.moveTo(center, { animated: true })
  }
}
