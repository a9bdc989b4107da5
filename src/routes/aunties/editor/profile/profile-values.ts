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
  const { introduce, remark, visa, familyInfo } = details
  return {
    introduce,
    remark,
    visa,
    familyInfo,
    education: withCode(choices.educations, details.educationCode),
    maritalStatus: withCode(choices.maritalStatuses, details.maritalStatusCode),
    location: locationOf(details),
    height: withCode(choices.heights, details.heightCode),
    weight: withCode(choices.weights, details.weightCode),
    languages: keepCodes(choices.languages, details.languageCodes),
    bloodType: withCode(choices.bloodTypes, details.bloodTypeCode),
  }
}

export const loadProfile = async (unicode: string, details: DetailsResponseContent) => ({
  values: await loadProfileValues(details),
  choices: await loadChoices(),
  family: await loadFamily(unicode),
})

export function saveProfile(unicode: string, values: Partial<ProfileValues>) {
  const { education, maritalStatus, location, height, weight, languages, bloodType, ...texts } =
    values
  return auntieApi.saveAuntieProfile({
    unicode,
    ...texts,
    educationCode: education?.code,
    maritalStatusCode: maritalStatus?.code,
    address: '',
    ...placeOf(location),
    heightCode: height?.code,
    weightCode: weight?.code,
    languageCodes: codesOf(languages),
    bloodTypeCode: bloodType?.code,
  })
}
