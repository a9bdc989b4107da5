// The part of AMap's web interface 2.0 that the app uses.

export type Position = [longitude: number, latitude: number]

/**
 * AMap hands out points in this shape but takes them as a Position pair with the longitude first,
 * so a point must be converted before it goes back.
 */
export interface LngLat {
  lng: number
  lat: number
}

/** After "error" the result is a text that says why. */
export type Callback<Result> = (status: 'complete' | 'no_data' | 'error', result: Result) => void

interface Poi {
  id: string
  name: string
  /** An empty list where there is none. */
  address: string | []
  /**
   * A hit can come without a point; it cannot be placed on a map and is dropped when hits become
   * places.
   */
  location?: LngLat
  pname: string
  pcode: string
  cityname: string
  adname: string
  adcode: string
}

export interface SearchResult {
  poiList: { pois: Poi[] }
}

export interface GeocodeResult {
  geocodes: { location: LngLat }[]
}

export interface AddressResult {
  /**
   * Either name can be empty, so test its length before use.
   */
  regeocode: { addressComponent: { province: string; city: string } }
}

export interface CityResult {
  bounds: { getCenter(): LngLat }
}

export interface AMap {
  Map: new (
    container: HTMLElement,
    options: object,
  ) => {
    getCenter(): LngLat
    /**
     * The opposite of animated: true jumps, false glides.
     */
    setCenter(center: Position, immediately: boolean): void
    add(overlay: object): void
    /**
     * The listener is told nothing, so who caused a move must be worked out from the events that
     * came before it.
     */
    on(event: 'moveend' | 'dragstart' | 'zoomstart', listener: () => void): void
    destroy(): void
  }
  Marker: new (options: { position: Position }) => object
  CircleMarker: new (options: object) => object
  PlaceSearch: new (
    options: object,
  ) => {
    search(keyword: string, callback: Callback<SearchResult>): void
    searchNearBy(keyword: string, at: Position, radius: number, done: Callback<SearchResult>): void
  }
  CitySearch: new () => {
    getLocalCity(callback: Callback<CityResult>): void
  }
  Geocoder: new () => {
    getLocation(address: string, callback: Callback<GeocodeResult>): void
    getAddress(point: Position, callback: Callback<AddressResult>): void
  }
}
