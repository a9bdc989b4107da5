/*
 * Describes the answer that brings system, user and company together. User and company spread the
 * members shared with the stored profile and add those that differ here: the company's code comes
 * as `companycode`, while the stored profile keeps it as `code`.
 */
import { flag, integer, named, record, text, type ValueOf } from '#/base/records/record'
import { companyMembers, System, userMembers } from '#/models/company/profile'

const User = record({
  ...userMembers,
  storeId: named('storeid', integer),
  storeName: named('storename', text),
  switchedStoreId: named('switchstoreid', integer),
})

const Company = record({
  ...companyMembers,
  code: named('companycode', text),
  name: named('companyname', text),
  address: named('companyaddress', text),
  launchImage: named('appstartimg', text),
  perfectIOS: named('perfectios', flag),
})

export const InfoResponseContent = record({
  system: named('sysinfo', System),
  user: named('userinfo', User),
  company: named('companyinfo', Company),
})
export type InfoResponseContent = ValueOf<typeof InfoResponseContent>
