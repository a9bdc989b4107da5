import { basicsUtils } from '#/common/reference/basics-utils'
import { districtUtils } from '#/common/reference/district-utils'
import { Media } from '#/common/uploads/media'
import { uploadedAs } from '#/common/uploads/upload-checks'
import { birthplaceOf } from '#/domains/people/id-card'
import type {
  DetailsResponseContent,
  IdentificationType,
} from '#/models/api/auntie/details-content'
import type { SaveBaseRequestContent } from '#/models/api/auntie/save-content'
import type { District, DistrictsPickerValue } from '#/models/places/district'
import { withCode } from '#/models/values/codes'
import { type Animal, type Constellation, Gender, Hukou } from '#/models/values/personal-values'
import { Nationality } from '#/models/values/reference-values'
import type { CheckState } from './check-indicator'

/** The rows of both kinds of papers: those of the other kind keep their values, but are not sent. */
export interface IdentityValues {
  mobile: string
  emergencyMobile: string
  name: string
  birthday: Date
  gender: Gender
  animal: Animal
  constellation: Constellation

  idcardImage: Media
  idcardNo: string
  birthplace: DistrictsPickerValue
  hukou: Hukou
  nationality: Nationality

  passportImage: Media
  passportType: string
  country: District
  passportNo: string
  foreignBirthplace: string
  passportIssuer: string
  passportIssueDate: Date
  passportExpirationDate: Date
}

export const newIdentity = {
  hukou: Hukou.town,
  nationality: Nationality.han,
  gender: Gender.female,
}

const nameStates: Record<number, CheckState> = { 1: 'passed', 2: 'warning' }

export type IdentityData = Awaited<ReturnType<typeof loadIdentity>>

export async function loadIdentity(details: DetailsResponseContent) {
  const { identificationType: type, mobile, emergencyMobile, cardIdStatus = 0 } = details
  const values: Partial<IdentityValues> = {
    name: details.name,
    birthday: details.birthday,
    gender: details.gender ?? newIdentity.gender,
    animal: details.animal,
    constellation: details.constellation,
    ...(await (type === 'idcard' ? loadIdCard(details) : loadPassport(details))),
  }
  const nameState = type === 'idcard' ? nameStates[cardIdStatus] : undefined
  return { type, values, nameState, storedPhones: { mobile, emergencyMobile } }
}

async function loadIdCard(details: DetailsResponseContent): Promise<Partial<IdentityValues>> {
  const nationalities = await basicsUtils.nationalities()
  return {
    idcardImage: Media.stored(details.idcardImagePath, details.idcardImageShow),
    idcardNo: details.idcardNo,
    birthplace: await birthplaceOf(details),
    hukou: details.hukou ?? newIdentity.hukou,
    nationality: withCode(nationalities, details.nationalityCode) ?? newIdentity.nationality,
  }
}

async function loadPassport(details: DetailsResponseContent): Promise<Partial<IdentityValues>> {
  return {
    passportImage: Media.stored(details.passportImagePath, details.passportImageShow),
    passportType: details.passportType,
    country: (await districtUtils.countries()).find(({ id }) => id === details.countryId),
    passportNo: details.passportNo,
    foreignBirthplace: details.foreignBirthplace,
    passportIssuer: details.passportIssuer,
    passportIssueDate: details.passportIssueDate,
    passportExpirationDate: details.passportExpirationDate,
  }
}

export const paperNames = { idcard: '身份证', passport: '护照' }

/** What became of the photo of the other papers does not matter: it is not sent. */
export function photoChecks(type: IdentificationType) {
  const check = (of: IdentificationType) => (photo?: Media) =>
    of === type && uploadedAs(paperNames[of])(photo)
  return { idcardImage: check('idcard'), passportImage: check('passport') }
}

const birthday = '请选择阿姨生日'
const gender = '请选择阿姨性别'

export const paperChecks = {
  idcard: {
    idcardNo: '请输入阿姨的身份证号码',
    birthday,
    hukou: '请选择阿姨户口类型',
    nationality: '请选择阿姨民族',
    gender,
  },
  passport: { country: '请选择国家', passportNo: '请输入护照编号', birthday, gender },
}

/** The country of all who have an identity card. */
const china = 4744

export function identityContent(
  identificationType: IdentificationType,
  values: Partial<IdentityValues>,
): SaveBaseRequestContent {
  const { name, birthday, gender, animal, constellation } = values
  const person = {
    identificationType,
    name,
    // An empty row keeps the stored number.
    mobile: values.mobile || undefined,
    emergencyMobile: values.emergencyMobile || undefined,
    birthday,
    gender,
    animal,
    constellation,
  }
  if (identificationType === 'idcard') {
    return {
      ...person,
      idcardImagePath: values.idcardImage?.remotePath,
      idcardNo: values.idcardNo,
      nationalityCode: values.nationality?.code,
      countryId: china,
      birthplaceProvinceId: values.birthplace?.province?.id,
      birthplaceCityId: values.birthplace?.city?.id,
      hukou: values.hukou,
    }
  }
  return {
    ...person,
    passportImagePath: values.passportImage?.remotePath,
    passportNo: values.passportNo,
    passportType: values.passportType,
    passportIssuer: values.passportIssuer,
    passportIssueDate: values.passportIssueDate,
    passportExpirationDate: values.passportExpirationDate,
    countryId: values.country?.id,
    foreignBirthplace: values.foreignBirthplace,
  }
}
