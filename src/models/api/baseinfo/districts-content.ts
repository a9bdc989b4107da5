import { integer, list, named, record, text } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { DistrictType } from '#/models/places/district'

export const DistrictsRequestContent = record({ parentId: named('parentid', integer) })

/** The areas within another. */
export const DistrictList = list(record({ id: integer, name: text, type: coded(DistrictType) }))

export const DistrictsResponseContent = record({ list: DistrictList })

export const GetDistrictByIDCardRequestContent = record({ cardId: named('cardid', text) })

/** An area with those around it. */
export const areaMembers = {
  provinceName: named('provincename', text),
  provinceId: named('provinceid', integer),
  cityName: named('cityname', text),
  cityId: named('cityid', integer),
  districtName: named('areaname', text),
  districtId: named('areaid', integer),
}

export const GetDistrictByIDCardResponseContent = record(areaMembers)

/** Without `parentId` the name is looked for everywhere. */
export const GetDistrictByNameRequestContent = record({
  parentId: named('parentid', integer),
  name: text,
})

export const GetDistrictByNameResponseContent = record({ id: integer })
