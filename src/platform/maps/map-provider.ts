import type { LatLng } from '#/models/places/location-info'

/** A named place that a search has found. */
export interface Place {
  id: string
  title: string
  address: string
  latLng: LatLng
  provinceName: string
  provinceCode: string
  cityName: string
  districtName: string
  districtCode: string
}

export interface MapOptions {
  zoom: number
  /** Without it the map starts where its provider sees fit. */
  center?: LatLng
  /** Hears of the user's moves alone, so that a search which moves the map starts no other. */
  onMoved: (center: LatLng) => void
}

export interface MapView {
  center(): LatLng
  moveTo(center: LatLng, options: { animated: boolean }): void
  addMarker(point: LatLng): void
  /** Marks where the phone is and gives that point, else one in its city, if that is known. */
  showMyLocation(): Promise<LatLng | undefined>
  destroy(): void
}

export interface Paging {
  page: number
  limit: number
}

/** Draws maps, and knows what is on them. */
export interface MapProvider {
  createMap(container: HTMLElement, options: MapOptions): MapView
  searchAround(center: LatLng, paging: Paging): Promise<Place[]>
  searchKeyword(keyword: string, city: string | undefined, paging: Paging): Promise<Place[]>
  geocode(address: string): Promise<LatLng | undefined>
  cityAt(point: LatLng): Promise<string>
}

/** AMap where the build has a key for it, else a drawn city. */
export async function loadMapProvider(): Promise<MapProvider> {
  if (import.meta.env.VITE_AMAP_KEY) return (await import('./amap')).loadAMap()
  return (await import('./stand-in/provider')).standInProvider
}
