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

/** A place as the records hold it; `locationMembers` reads and writes these. */
export interface LocationFields {
  provinceid?: number
  cityid?: number
  areaid?: number
  address?: string
  geolng?: number
  geolat?: number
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

/** The place that a record holds, if it holds one. */
export function locationOf(fields: LocationFields = {}): LocationInfo | undefined {
  const location = {
    provinceCode: fields.provinceid?.toString(),
    cityCode: fields.cityid?.toString(),
    districtCode: fields.areaid?.toString(),
    address: fields.address,
    latLng: latLngOf(fields.geolat, fields.geolng),
  }
  return isInvalid(location) ? undefined : location
}

/**
 * What a request says of a place; nothing without one. Records keep what is left out: one that was
 * picked where there are no districts has to say so, or the former place would leave its own.
 */
export function locationFields(location: LocationInfo | undefined): LocationFields {
  if (!location) return {}
  const noDistrict = location.cityName ? 0 : undefined
  return {
    provinceid: parseWhole(location.provinceCode),
    cityid: parseWhole(location.cityCode),
    areaid: parseWhole(location.districtCode) ?? noDistrict,
    address: fullAddress(location),
    geolng: location.latLng?.longitude,
    geolat: location.latLng?.latitude,
  }
}
