import { flag, integer, named, record, text, truth, type ValueOf } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { RealNameStatus } from '#/models/values/real-name-status'
import { StaffRole } from './staff-role'
import { WXShare } from './wx-share'

const System = record({
  /** Goes in front of the path of a stored file, with nothing between them. */
  fileurl: text,
})

const User = record({
  unicode: text,
  nickname: text,
  turename: text,
  avatar: text,
  qrcode: text,
  mobile: text,
  role: named('masterstatus', coded(StaffRole)),
})
export type User = ValueOf<typeof User>

const Company = record({
  code: text,
  name: text,
  shortName: named('shortname', text),
  address: text,
  logoimg: text,
  launchimage: text,
  ordermodel: flag,
  ordermodelname: text,
  auntiemodel: flag,
  auntiemodelname: text,
  /** The home screen's layout: 1 is the cleaning layout, 0 the nursing layout. */
  apptpl: integer,
  /** How many alliances the company may create; below 0 there are none at all. */
  circlenum: integer,
  realNameStatus: named('realnamestatus', coded(RealNameStatus)),
  econtract: flag,
  econtractLeftCount: named('econtract_left_count', integer),
  econtractUsedCount: named('econtract_used_count', integer),
  perfectIOS: named('perfectios', truth),
  wxShare: named('wx_share', WXShare),
})
export type Company = ValueOf<typeof Company>

/** The layout of the home screen that comes nearest to what the service names. */
export const homeTemplate = (apptpl = 0) => (apptpl > 0 ? 1 : 0)

/** A store as the profile refers to it. */
const StoreReference = record({ id: integer, name: text, logo: text })
export type StoreReference = ValueOf<typeof StoreReference>

/** What survives a restart: who is signed in, and what the service said of them. */
export const Profile = record({
  system: System,
  user: User,
  company: Company,
  /** The store the user belongs to; the one they work in now is `workingStore()`. */
  store: StoreReference,
  token: text,
  lastLogin: named('last_login', text),
  lastPrivacyVersion: named('last_privacy_version', text),
})
export type Profile = ValueOf<typeof Profile>
