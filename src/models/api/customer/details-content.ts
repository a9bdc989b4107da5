import { roundHalfAway } from '#/base/numbers'
import {
  integer,
  type Kind,
  named,
  record,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { coded, codes, day, looseReal } from '#/base/records/record-kinds'
import { placeMembers } from '#/models/api/place-members'
import { Gender } from '#/models/values/personal-values'
import { CustomerStatus, UrgentStatus } from '#/models/values/statuses'

/** Comes as a whole number, as a real one or as text. */
const rounded: Kind<number> = {
  read(json) {
    const number = looseReal.read(json)
    return number === undefined ? undefined : roundHalfAway(number)
  },
  write: integer.write,
}

/** 0 stands for none. */
const areaId: Kind<number> = { ...rounded, read: json => rounded.read(json) || undefined }

/** The code 0 asks for nothing, whatever its list calls it. */
const requirement: Kind<number> = { ...integer, read: json => integer.read(json) || undefined }

/** What is both loaded and saved. */
const members = {
  code: named('customercode', text),
  name: named('customername', text),
  /** Both are loaded with stars. */
  mobile: text,
  emergencyMobile: named('mobilebak', text),
  jobCodes: named('employ', codes),
  referenceCode: named('sourcecode', text),
  /** Who looks after the customer. */
  staffCode: named('adminunicode', text),
  ...placeMembers,
  provinceId: named('provinceid', areaId),
  cityId: named('cityid', areaId),
  districtId: named('areaid', areaId),
  remark: text,

  /** In square metres. */
  houseSize: named('areanum', rounded),
  familyMembersCount: named('familynum', integer),
  familyMembersDesc: named('familymembers', text),
  /** When a child is expected. */
  due: named('prechildbirth', day),
  babyBirthday: named('childbirth', day),

  // What is asked of the auntie
  experienceCode: named('experience', requirement),
  educationCode: named('school', integer),
  liveInCode: named('livetype', requirement),
  gender: named('sex', coded(Gender)),
  minAge: named('agemin', integer),
  maxAge: named('agemax', integer),
  minSalary: named('wagemin', integer),
  maxSalary: named('wagemax', integer),
  workRestDesc: named('rest', text),
  jobContents: named('workcontent', text),

  idcardName: named('cardname', text),
  idcardNo: named('cardid', text),
  idcardImagePath: named('cardimg', text),
  birthplaceProvinceId: named('cardprovinceid', integer),
  birthplaceCityId: named('cardcityid', integer),
  birthday: day,
}

const status = named('customerstatus', coded(CustomerStatus))

export const DetailsResponseContent = record({
  ...members,
  status: named('customerstatus', withDefault(status, CustomerStatus.awaiting)),
  staffName: named('truename', text),
  urgent: named('urgentstatus', coded(UrgentStatus)),
  tagCodes: named('tagcode', codes),
  idcardImageShow: named('cardimgshow', text),
  /** Tells of the customer without name, house number and phone. */
  shareContent: named('sharecontent', text),
})
export type DetailsResponseContent = ValueOf<typeof DetailsResponseContent>

/**
 * Without `unicode` the customer is a new one. With it, what is left out stays as it is; a 0 and an
 * empty text clear, also where the record has a day or a gender.
 */
export const SaveRequestContent = record({
  unicode: named('id', text),
  ...members,
  status,
  due: named('prechildbirth', text),
  babyBirthday: named('childbirth', text),
  birthday: text,
  gender: named('sex', integer),
})
export type SaveRequestContent = ValueOf<typeof SaveRequestContent>
