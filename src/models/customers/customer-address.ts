import { type LocationInfo, locationFields, locationOf } from '#/models/places/location-info'

/** A place as orders, their customers and their addresses hold it. */
export interface Place {
  readonly provinceId?: number
  readonly cityId?: number
  readonly districtId?: number
  readonly address?: string
  readonly longitude?: number
  readonly latitude?: number
}

/** Where a customer is served. One that is not saved yet has no `addressId`. */
export interface Address extends Place {
  readonly customerId: string
  readonly addressId?: number
  readonly isDefault?: boolean
  readonly contactName?: string
  /** As it is shown, which may be with stars. */
  readonly contactMobile?: string
}

/** What the row of a form holds of a place. */
export const locationOfPlace = (place: Place) =>
  locationOf({
    provinceid: place.provinceId,
    cityid: place.cityId,
    areaid: place.districtId,
    address: place.address,
    geolng: place.longitude,
    geolat: place.latitude,
  })

/** What a request says of that row. */
export function placeOfLocation(location: LocationInfo | undefined): Place {
  const { provinceid, cityid, areaid, address, geolng, geolat } = locationFields(location)
  return {
    provinceId: provinceid,
    cityId: cityid,
    districtId: areaid,
    address,
    longitude: geolng,
    latitude: geolat,
  }
}
