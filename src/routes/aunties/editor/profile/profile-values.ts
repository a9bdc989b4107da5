import { auntieApi } from '#/api/auntie-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import type { DetailsResponseContent } from '#/models/api/auntie/details-content'
import { toFamilyMember } from '#/models/aunties/family-member'
import { type LocationInfo, locationFields, locationOf } from '#/models/places/location-info'
import { codesOf, filterByCodes, withCode } from '#/models/values/codes'
import type {
  BloodType,
  Education,
  Height,
  Language,
  MaritalStatus,
  Weight,
} from '#/models/values/reference-values'

export interface ProfileValues {
  education: Education
  maritalStatus: MaritalStatus
  location: LocationInfo
  height: Height
  weight: Weight
  languages: Language[]
  introduce: string
  remark: string
  bloodType: BloodType
  visa: string
  familyInfo: string
}

export type ProfileData = Awaited<ReturnType<typeof loadProfile>>

export async function loadProfile(unicode: string, details: DetailsResponseContent) {
  const choices = {
    educations: await basicsUtils.educations(),
    maritalStatuses: await basicsUtils.maritalStatuses(),
    heights: await basicsUtils.heights(),
    weights: await basicsUtils.weights(),
    languages: await basicsUtils.languages(),
    bloodTypes: await basicsUtils.bloodTypes(),
  }
  const values: Partial<ProfileValues> = {
    education: withCode(choices.educations, details.school),
    maritalStatus: withCode(choices.maritalStatuses, details.marital),
    location: locationOf({
      provinceid: details.curprovince,
      cityid: details.curcity,
      areaid: details.curarea,
      address: details.curaddress,
      geolng: details.geolng,
      geolat: details.geolat,
    }),
    height: withCode(choices.heights, details.heightcm),
    weight: withCode(choices.weights, details.weightkg),
    languages: filterByCodes(choices.languages, details.language),
    introduce: details.introduce,
    remark: details.interalcomment,
    bloodType: withCode(choices.bloodTypes, details.bloodtype),
    visa: details.visa,
    familyInfo: details.familymembers,
  }
  const { list = [] } = await auntieApi.familyMembers({ unicode })
  const relationships = await basicsUtils.relationships()
  return { values, choices, family: list.map(item => toFamilyMember(item, relationships)) }
}

export function saveProfile(unicode: string, values: Partial<ProfileValues>) {
  const place = locationFields(values.location)
  return auntieApi.saveAuntieProfile({
    unicode,
    school: values.education?.code,
    marital: values.maritalStatus?.code,
    curprovince: place.provinceid,
    curcity: place.cityid,
    curarea: place.areaid,
    curaddress: place.address ?? '',
    geolng: place.geolng,
    geolat: place.geolat,
    language: codesOf(values.languages),
    introduce: values.introduce,
    interalcomment: values.remark,
    familymembers: values.familyInfo,
    heightcm: values.height?.code,
    weightkg: values.weight?.code,
    bloodtype: values.bloodType?.code,
    visa: values.visa,
  })
}
