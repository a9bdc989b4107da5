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
  cardimg: text,
  passportimg: text,
  username: text,
  mobile: text,
  urgentmobile: text,
  idtype: withDefault(identificationType, 'idcard'),
  cardid: text,
  passportid: text,
  passporttype: text,
  /** Who issued it, when, and until when it holds. */
  passportsign: text,
  passportstime: day,
  passportetime: day,
  birthday: day,
  nation: integer,
  sex: coded(Gender),
  yearbirth: coded(Animal),
  constellation: coded(Constellation),
  countryid: integer,
  cardprovince: integer,
  cardcity: integer,
  passportnativeplace: text,
  ruraltype: coded(Hukou),
}

export const jobMembers = {
  employ: codes,
  livetype: ids,
  /** The code of a level, not years as in the list. */
  experience: integer,
  skill: codes,
  auntiestatus: coded(AuntieStatus),
  wagemin: integer,
  wagemax: integer,
  hidewage: flag,
  /** How many confinements she has looked after. */
  childrennum: integer,
  certificates: ids,
}

export const profileMembers = {
  school: integer,
  marital: integer,
  provinceId: named('curprovince', integer),
  cityId: named('curcity', integer),
  districtId: named('curarea', integer),
  address: named('curaddress', text),
  longitude: named('geolng', numericText),
  latitude: named('geolat', numericText),
  language: ids,
  introduce: text,
  interalcomment: text,
  /** Free text about her family, not the list of its members. */
  familymembers: text,
  heightcm: integer,
  weightkg: integer,
  bloodtype: integer,
  visa: text,
}

const DetailsResponsePhoto = record({
  id: required(integer),
  url: text,
  thumburl: text,
  imgtype: withDefault(photoType, 'privacy'),
})

/** Each "…show" is the address that shows the picture stored under that path. */
export const DetailsResponseContent = record({
  unicode: text,
  usercode: text,
  ...identityMembers,
  cardimgshow: text,
  passportimgshow: text,
  /** 1 when name and card belong together, 2 when they do not. */
  cardidstatus: integer,
  ...jobMembers,
  ...profileMembers,
  avatar: text,
  avatarshow: text,
  imglist: list(DetailsResponsePhoto),
  createtime: seconds,
})
export type DetailsResponseContent = ValueOf<typeof DetailsResponseContent>

export const SimpleDetailsResponseContent = record({
  unicode: text,
  usercode: text,
  username: text,
  avatar: text,
  avatarshow: text,
  cardid: text,
  employ: codes,
  employname: codes,
  /** Years. */
  experience: real,
  introduce: text,
  cardprovincename: text,
  cardcityname: text,
  age: real,
  sex: coded(Gender),
  auntiestatus: withDefault(coded(AuntieStatus), AuntieStatus.awaiting),
  urgentstatus: coded(UrgentStatus),
  urgentstatusname: text,
  favorite: flag,
  /** Whether she is shown on the company's micro-site. */
  showmobile: flag,
  mobile: text,
  urgentmobile: text,
  sharetitle: text,
  sharecontent: text,
  shareIntroduction: text,
})
export type SimpleDetailsResponseContent = ValueOf<typeof SimpleDetailsResponseContent>

export const QueryAuntieNameRequestContent = record({ cardid: text, username: text })

export const QueryAuntieNameResponseContent = record({ cardidstatus: integer })
