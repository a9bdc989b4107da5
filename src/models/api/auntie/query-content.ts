import {
  integer,
  list,
  named,
  real,
  record,
  required,
  text,
  type ValueOf,
} from '#/base/records/record'
import { coded, codes, ids, looseInteger, seconds } from '#/base/records/record-kinds'
import { AuntieStatus, UrgentStatus } from '#/models/values/statuses'

/** Whatever is left out filters nothing. */
export const QueryRequestContent = record({
  page: required(integer),
  limit: required(integer),
  /** 1 for those whom the signed-in user entered, 2 for the user's favourites. */
  mineType: named('minetype', integer),
  /** "updatetime", "createtime" or "geo". */
  sortType: named('sorttype', text),
  /** Part of a name or of a mobile number. */
  keyword: text,
  jobCodes: named('employ', codes),
  skillCodes: named('skill', codes),
  genderCode: named('sex', integer),
  liveInCode: named('livetype', integer),
  minAge: named('age_start', integer),
  maxAge: named('age_end', integer),
  minSalary: named('wagemin', integer),
  maxSalary: named('wagemax', integer),
  statuses: named('auntiestatus', ids),
  animals: named('yearbirth', ids),
  constellations: named('constellation', ids),
  nationalityCode: named('nation', integer),
  educationCode: named('school', integer),
  /** A level; in the answer it is years. */
  experienceCode: named('experience', integer),
  /** 1 for everybody who is urgent. */
  urgentStatus: named('urgentstatus', integer),
})
export type QueryRequestContent = ValueOf<typeof QueryRequestContent>

/** Named as the screens know her: each is an `Auntie`. */
const ListedAuntie = record({
  unicode: required(text),
  code: named('usercode', text),
  name: named('username', text),
  mobile: named('mobileshow', text),
  emergencyMobile: named('mobilebakshow', text),
  cardId: named('cardid', text),
  avatar: text,
  avatarShow: named('avatarshow', text),
  jobs: named('employ', codes),
  experience: real,
  introduce: text,
  cardProvinceName: named('cardprovincename', text),
  age: real,
  status: named('auntiestatus', coded(AuntieStatus, looseInteger)),
  urgent: named('urgentstatus', coded(UrgentStatus)),
  blackReason: named('blackreson', text),
  staffName: named('truename', text),
  updateTime: named('updatetime', seconds),
  createTime: named('createtime', seconds),
})

/** How many there are, whatever is filtered. */
const AuntieSummary = record({ all: integer, favorite: integer, my: integer })
export type AuntieSummary = ValueOf<typeof AuntieSummary>

export const QueryResponseContent = record({
  total: integer,
  list: list(ListedAuntie),
  summary: AuntieSummary,
})
