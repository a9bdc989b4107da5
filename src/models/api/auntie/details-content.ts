import {
  flag,
  integer,
  type Kind,
  list,
  named,
  real,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { coded, codes, day, ids, numericText, seconds } from '#/base/records/record-kinds'
import { Animal, Constellation, Gender, Hukou } from '#/models/values/personal-values'
import { AuntieStatus, UrgentStatus } from '#/models/values/statuses'

export type IdentificationType = 'idcard' | 'passport'

const identificationType: Kind<IdentificationType> = {
  read: json => (integer.read(json) === 1 ? 'passport' : 'idcard'),
  write: type => (type === 'passport' ? 1 : 0),
}

/** Shown with her resume, of a certificate, or for the agency alone. */
const photoTypes = ['publicity', 'license', 'privacy'] as const
export type PhotoType = (typeof photoTypes)[number]

/** A photo of an unknown kind is shown to no customer. */
export const photoType: Kind<PhotoType> = {
  read: json => photoTypes[integer.read(json) ?? -1] ?? 'privacy',
  write: type => photoTypes.indexOf(type),
}

// The three sections of her record, which are read together and saved one by one.

export const identityMembers = {
  idcardImagePath: named('cardimg', text),
  passportImagePath: named('passportimg', text),
  name: named('username', text),
  mobile: text,
  emergencyMobile: named('urgentmobile', text),
  identificationType: named('idtype', withDefault(identificationType, 'idcard')),
  idcardNo: named('cardid', text),
  passportNo: named('passportid', text),
  passportType: named('passporttype', text),
  /** Who issued it, when, and until when it holds. */
  passportIssuer: named('passportsign', text),
  passportIssueDate: named('passportstime', day),
  passportExpirationDate: named('passportetime', day),
  birthday: day,
  nationalityCode: named('nation', integer),
  gender: named('sex', coded(Gender)),
  animal: named('yearbirth', coded(Animal)),
  constellation: coded(Constellation),
  countryId: named('countryid', integer),
  birthplaceProvinceId: named('cardprovince', integer),
  birthplaceCityId: named('cardcity', integer),
  foreignBirthplace: named('passportnativeplace', text),
  hukou: named('ruraltype', coded(Hukou)),
}

export const jobMembers = {
  jobCodes: named('employ', codes),
  liveInCodes: named('livetype', ids),
  /** The code of a level, not years as in the list. */
  experienceCode: named('experience', integer),
  skillCodes: named('skill', codes),
  status: named('auntiestatus', coded(AuntieStatus)),
  minSalary: named('wagemin', integer),
  maxSalary: named('wagemax', integer),
  hidesSalary: named('hidewage', flag),
  /** How many confinements she has looked after. */
  confinements: named('childrennum', integer),
  certificateCodes: named('certificates', ids),
}

export const profileMembers = {
  educationCode: named('school', integer),
  maritalStatusCode: named('marital', integer),
  provinceId: named('curprovince', integer),
  cityId: named('curcity', integer),
  districtId: named('curarea', integer),
  address: named('curaddress', text),
  longitude: named('geolng', numericText),
  latitude: named('geolat', numericText),
  languageCodes: named('language', ids),
  introduce: text,
  remark: named('interalcomment', text),
  /** Free text about her family, not the list of its members. */
  familyInfo: named('familymembers', text),
  heightCode: named('heightcm', integer),
  weightCode: named('weightkg', integer),
  bloodTypeCode: named('bloodtype', integer),
  visa: text,
}

const DetailsResponsePhoto = record({
  id: required(integer),
  url: text,
  thumbUrl: named('thumburl', text),
  type: named('imgtype', withDefault(photoType, 'privacy')),
})

/** Each "…show" is the address that shows the picture stored under that path. */
export const DetailsResponseContent = record({
  unicode: text,
  code: named('usercode', text),
  ...identityMembers,
  idcardImageShow: named('cardimgshow', text),
  passportImageShow: named('passportimgshow', text),
  /** 1 when name and card belong together, 2 when they do not. */
  cardIdStatus: named('cardidstatus', integer),
  ...jobMembers,
  ...profileMembers,
  avatar: text,
  avatarShow: named('avatarshow', text),
  images: named('imglist', list(DetailsResponsePhoto)),
  createTime: named('createtime', seconds),
})
export type DetailsResponseContent = ValueOf<typeof DetailsResponseContent>

export const SimpleDetailsResponseContent = record({
  unicode: text,
  code: named('usercode', text),
  name: named('username', text),
  avatar: text,
  avatarShow: named('avatarshow', text),
  cardId: named('cardid', text),
  jobCodes: named('employ', codes),
  jobNames: named('employname', codes),
  /** Years. */
  experience: real,
  introduce: text,
  cardProvinceName: named('cardprovincename', text),
  cardCityName: named('cardcityname', text),
  age: real,
  gender: named('sex', coded(Gender)),
  status: named('auntiestatus', withDefault(coded(AuntieStatus), AuntieStatus.awaiting)),
  urgent: named('urgentstatus', coded(UrgentStatus)),
  urgentName: named('urgentstatusname', text),
  favorite: flag,
  /** Whether she is shown on the company's micro-site. */
  isShowcased: named('showmobile', flag),
  mobile: text,
  emergencyMobile: named('urgentmobile', text),
  shareTitle: named('sharetitle', text),
  shareContent: named('sharecontent', text),
  shareIntroduction: text,
})
export type SimpleDetailsResponseContent = ValueOf<typeof SimpleDetailsResponseContent>

export const QueryAuntieNameRequestContent = record({
  idcardNo: named('cardid', text),
  name: named('username', text),
})

export const QueryAuntieNameResponseContent = record({
  cardIdStatus: named('cardidstatus', integer),
})
