import { parseWhole } from '#/base/parse-number'

/** A point in the coordinates that maps of China use (GCJ-02). */
export interface LatLng {
  readonly latitude: number
  readonly longitude: number
}

/** A place that was picked on the map, typed, or stored. The codes are ids of the area tree. */
export interface LocationInfo {
  readonly name?: string
  readonly provinceName?: string
  readonly provinceCode?: string
  readonly cityName?: string
  /** "0" where the service does not know the city. */
  readonly cityCode?: string
  readonly districtName?: string
  readonly districtCode?: string
  readonly address?: string
  readonly latLng?: LatLng
  /** What the user typed: it stands in place of all the names. */
  readonly customAddress?: string
}

/** A place as the records hold it; `placeMembers` reads and writes these. */
export interface Place {
  readonly provinceId?: number
  readonly cityId?: number
  readonly districtId?: number
  readonly address?: string
  readonly longitude?: number
  readonly latitude?: number
}

/** The address in one line, empty where there is none. */
export function fullAddress(location: LocationInfo = {}) {
  const { customAddress, provinceName, cityName, districtName, address, name } = location
  const parts = [provinceName, cityName, districtName, address, name].filter(Boolean)
  return customAddress || parts.filter((part, index) => part !== parts[index - 1]).join('')
}

/** Whether it holds nothing at all. An empty text is something. */
export function isInvalid(location: LocationInfo = {}) {
  return Object.values(location).every(value => value === undefined)
}

export function latLngOf(latitude?: number, longitude?: number): LatLng | undefined {
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude }
}

/** What the row of a form holds of a record's place, if there is one. */
export function locationOf(place: Place = {}): LocationInfo | undefined {
  const location = {
    provinceCode: place.provinceId?.toString(),
    cityCode: place.cityId?.toString(),
    districtCode: place.districtId?.toString(),
    address: place.address,
    latLng: latLngOf(place.latitude, place.longitude),
  }
  return isInvalid(location) ? undefined : location
}

/**
 * What a request says of that row; nothing without a place. Records keep what is left out: one that was
 * picked where there are no districts has to say so, or the former place would leave its own.
 */
export function placeOf(location: LocationInfo | undefined): Place {
  if (!location) return {}
  const noDistrict = location.cityName ? 0 : undefined
  return {
    provinceId: parseWhole(location.provinceCode),
    cityId: parseWhole(location.cityCode),
    districtId: parseWhole(location.districtCode) ?? noDistrict,
    address: fullAddress(location),
    ...location.latLng,
  }
}
