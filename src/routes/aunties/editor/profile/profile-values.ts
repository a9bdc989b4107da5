import { auntieApi } from '#/api/auntie-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import type { DetailsResponseContent } from '#/models/api/auntie/details-content'
import { type LocationInfo, locationOf, placeOf } from '#/models/places/location-info'
import { codesOf, keepCodes, withCode } from '#/models/values/codes'
import type {
  BloodType,
  Education,
  Height,
  Language,
  MaritalStatus,
  Weight,
} from '#/models/values/reference-values'
import { loadFamily } from './family-member-list'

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

const loadChoices = async () => ({
  educations: await basicsUtils.educations(),
  maritalStatuses: await basicsUtils.maritalStatuses(),
  heights: await basicsUtils.heights(),
  weights: await basicsUtils.weights(),
  languages: await basicsUtils.languages(),
  bloodTypes: await basicsUtils.bloodTypes(),
})

export async function loadProfileValues(
  details: DetailsResponseContent,
): Promise<Partial<ProfileValues>> {
  const choices = await loadChoices()
  return {
    education: withCode(choices.educations, details.school),
    maritalStatus: withCode(choices.maritalStatuses, details.marital),
    location: locationOf(details),
    height: withCode(choices.heights, details.heightcm),
    weight: withCode(choices.weights, details.weightkg),
    languages: keepCodes(choices.languages, details.language),
    introduce: details.introduce,
    remark: details.interalcomment,
    bloodType: withCode(choices.bloodTypes, details.bloodtype),
    visa: details.visa,
    familyInfo: details.familymembers,
  }
}

export const loadProfile = async (unicode: string, details: DetailsResponseContent) => ({
  values: await loadProfileValues(details),
  choices: await loadChoices(),
  family: await loadFamily(unicode),
})

export function saveProfile(unicode: string, values: Partial<ProfileValues>) {
  return auntieApi.saveAuntieProfile({
    unicode,
    school: values.education?.code,
    marital: values.maritalStatus?.code,
    address: '',
    ...placeOf(values.location),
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
