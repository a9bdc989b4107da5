import { baseinfoApi } from '#/api/baseinfo-api'
import { parseWhole } from '#/base/parse-number'
import { districtUtils } from '#/common/reference/district-utils'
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
  const cityCode = String((await findCity(cityName, parseWhole(provinceCode))) ?? 0)
  return { ...location, cityName, cityCode, districtName, districtCode }
}

/** The service knows a city by more than one name, but answers only who has signed in. */
async function findCity(name: string, parentId: number | undefined) {
  const answer = await baseinfoApi.getDistrictByName({ name, parentId }).catch(() => undefined)
  if (answer?.id && answer.id > 0) return answer.id
  const cities = await districtUtils.getDistricts(parentId).catch(() => [])
  return cities.find(city => city.name === name)?.id
}
