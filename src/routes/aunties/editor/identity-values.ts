import { basicsUtils } from '#/common/reference/basics-utils'
import { districtUtils } from '#/common/reference/district-utils'
import { Media } from '#/common/uploads/media'
import { uploadedAs } from '#/common/uploads/upload-checks'
import { findBirthplace } from '#/domains/people/id-card'
import type {
  DetailsResponseContent,
  IdentificationType,
} from '#/models/api/auntie/details-content'
import type { SaveBaseRequestContent } from '#/models/api/auntie/save-content'
import type { District, DistrictsPickerValue } from '#/models/places/district'
import { withCode } from '#/models/values/codes'
import { type Animal, type Constellation, Gender, Hukou } from '#/models/values/personal-values'
import { Nationality } from '#/models/values/reference-values'
import type { AuntieNameType } from './name-check'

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

const nameTypes: Record<number, AuntieNameType> = { 1: 'Match', 2: 'Unmatch' }

export type IdentityData = Awaited<ReturnType<typeof loadIdentity>>

export async function loadIdentity(details: DetailsResponseContent) {
  const { idtype: type, mobile, urgentmobile: emergencyMobile, cardidstatus = 0 } = details
  const values: Partial<IdentityValues> = {
    name: details.username,
    birthday: details.birthday,
    gender: details.sex ?? newIdentity.gender,
    animal: details.yearbirth,
    constellation: details.constellation,
    ...(await (type === 'idcard' ? loadIdCard(details) : loadPassport(details))),
  }
  const nameType = type === 'idcard' ? nameTypes[cardidstatus] : undefined
  return { type, values, nameType, storedPhones: { mobile, emergencyMobile } }
}

async function loadIdCard(details: DetailsResponseContent): Promise<Partial<IdentityValues>> {
  const nationalities = await basicsUtils.nationalities()
  const area = { provinceid: details.cardprovince, cityid: details.cardcity }
  return {
    idcardImage: Media.stored(details.cardimg, details.cardimgshow),
    idcardNo: details.cardid,
    birthplace: await findBirthplace(area),
    hukou: details.ruraltype ?? newIdentity.hukou,
    nationality: withCode(nationalities, details.nation) ?? newIdentity.nationality,
  }
}

async function loadPassport(details: DetailsResponseContent): Promise<Partial<IdentityValues>> {
  return {
    passportImage: Media.stored(details.passportimg, details.passportimgshow),
    passportType: details.passporttype,
    country: (await districtUtils.countries()).find(({ id }) => id === details.countryid),
    passportNo: details.passportid,
    foreignBirthplace: details.passportnativeplace,
    passportIssuer: details.passportsign,
    passportIssueDate: details.passportstime,
    passportExpirationDate: details.passportetime,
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
  idtype: IdentificationType,
  values: Partial<IdentityValues>,
): SaveBaseRequestContent {
  const person = {
    idtype,
    username: values.name,
    // An empty row keeps the stored number.
    mobile: values.mobile || undefined,
    urgentmobile: values.emergencyMobile || undefined,
    birthday: values.birthday,
    sex: values.gender,
    yearbirth: values.animal,
    constellation: values.constellation,
  }
  if (idtype === 'idcard') {
    return {
      ...person,
      cardimg: values.idcardImage?.remotePath,
      cardid: values.idcardNo,
      nation: values.nationality?.code,
      countryid: china,
      cardprovince: values.birthplace?.province?.id,
      cardcity: values.birthplace?.city?.id,
      ruraltype: values.hukou,
    }
  }
  return {
    ...person,
    passportimg: values.passportImage?.remotePath,
    passportid: values.passportNo,
    passporttype: values.passportType,
    passportsign: values.passportIssuer,
    passportstime: values.passportIssueDate,
    passportetime: values.passportExpirationDate,
    countryid: values.country?.id,
    passportnativeplace: values.foreignBirthplace,
  }
}
