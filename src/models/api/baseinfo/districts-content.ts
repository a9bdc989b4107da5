import { integer, list, record, text } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { DistrictType } from '#/models/places/district'

export const DistrictsRequestContent = record({ parentid: integer })

/** The areas within another. */
export const DistrictList = list(record({ id: integer, name: text, type: coded(DistrictType) }))

export const DistrictsResponseContent = record({ list: DistrictList })

export const GetDistrictByIDCardRequestContent = record({ cardid: text })

/** An area with those around it. */
export const areaMembers = {
  provincename: text,
  provinceid: integer,
  cityname: text,
  cityid: integer,
  areaname: text,
  areaid: integer,
}

export const GetDistrictByIDCardResponseContent = record(areaMembers)

/** Without `parentid` the name is looked for everywhere. */
export const GetDistrictByNameRequestContent = record({ parentid: integer, name: text })

export const GetDistrictByNameResponseContent = record({ id: integer })
