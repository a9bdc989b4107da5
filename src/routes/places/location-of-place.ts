import { baseinfoApi } from '#/api/baseinfo-api'
import { parseWhole } from '#/base/parse-number'
import type { LocationInfo } from '#/models/places/location-info'
import type { Place } from '#/platform/maps/map-provider'

/** The municipalities: the service takes their districts for cities. */
const topProvinces = ['110000', '120000', '310000', '500000']

/** Says in the service's codes where a place lies. Never fails. */
export async function locationOfPlace(place: Place): Promise<LocationInfo> {
  const { provinceName, provinceCode, cityName, districtName, districtCode } = place
  const { title: name, address, latLng } = place
  const location = { name, address, latLng, provinceName, provinceCode }
  if (topProvinces.includes(provinceCode)) {
    return { ...location, cityName: districtName, cityCode: districtCode }
  }
  // Also asked during registration, where a refusal must not lead to the sign-in.
  const city = await baseinfoApi
    .getDistrictByName({ name: cityName, parentid: parseWhole(provinceCode) })
    .catch(() => undefined)
  const cityCode = String(Math.max(city?.id ?? 0, 0))
  return { ...location, cityName, cityCode, districtName, districtCode }
}
