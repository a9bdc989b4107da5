import { integer, named, text } from '#/base/records/record'
import { numericText } from '#/base/records/record-kinds'

/** The keys under which most records hold a place: see `locationOf` and `placeOf`. */
export const placeMembers = {
  provinceId: named('provinceid', integer),
  cityId: named('cityid', integer),
  districtId: named('areaid', integer),
  address: text,
  longitude: named('geolng', numericText),
  latitude: named('geolat', numericText),
}
