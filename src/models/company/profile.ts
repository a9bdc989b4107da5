import { flag, integer, named, record, text, truth, type ValueOf } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { RealNameStatus } from '#/models/values/real-name-status'
import { layoutMembers } from './layout-members'
import { StaffRole } from './staff-role'
import { WXShare } from './wx-share'

export const System = record({
  /** Goes in front of the path of a stored file, with nothing between them. */
  fileUrl: named('fileurl', text),
})

// What the service says of them, and what is stored, have most in common.

export const userMembers = {
  unicode: text,
  nickname: text,
  trueName: named('turename', text),
  avatar: text,
  qrcode: text,
  mobile: text,
  role: named('masterstatus', coded(StaffRole)),
}
const User = record(userMembers)
export type User = ValueOf<typeof User>

export const companyMembers = {
  shortName: named('shortname', text),
  logoImage: named('logoimg', text),
  ...layoutMembers,
  /** How many alliances the company may create; below 0 there are none at all. */
  unionLimit: named('circlenum', integer),
  realNameStatus: named('realnamestatus', coded(RealNameStatus)),
  hasEcontracts: named('econtract', flag),
  econtractLeftCount: named('econtract_left_count', integer),
  econtractUsedCount: named('econtract_used_count', integer),
  wxShare: named('wx_share', WXShare),
}
const Company = record({
  ...companyMembers,
  code: text,
  name: text,
  address: text,
  launchImage: named('launchimage', text),
  perfectIOS: named('perfectios', truth),
})
export type Company = ValueOf<typeof Company>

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
