import { flag, integer, named, record, text, type ValueOf } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { layoutMembers } from '#/models/company/layout-members'
import { StaffRole } from '#/models/company/staff-role'
import { WXShare } from '#/models/company/wx-share'
import { RealNameStatus } from '#/models/values/real-name-status'

const System = record({ fileUrl: named('fileurl', text) })

const User = record({
  unicode: text,
  nickname: text,
  trueName: named('turename', text),
  avatar: text,
  qrcode: text,
  mobile: text,
  storeId: named('storeid', integer),
  storeName: named('storename', text),
  switchedStoreId: named('switchstoreid', integer),
  role: named('masterstatus', coded(StaffRole)),
})

const Company = record({
  code: named('companycode', text),
  name: named('companyname', text),
  shortName: named('shortname', text),
  address: named('companyaddress', text),
  logoImage: named('logoimg', text),
  launchImage: named('appstartimg', text),
  ...layoutMembers,
  unionLimit: named('circlenum', integer),
  realNameStatus: named('realnamestatus', coded(RealNameStatus)),
  hasEcontracts: named('econtract', flag),
  econtractLeftCount: named('econtract_left_count', integer),
  econtractUsedCount: named('econtract_used_count', integer),
  perfectIOS: named('perfectios', flag),
  wxShare: named('wx_share', WXShare),
})

export const InfoResponseContent = record({
  system: named('sysinfo', System),
  user: named('userinfo', User),
  company: named('companyinfo', Company),
})
export type InfoResponseContent = ValueOf<typeof InfoResponseContent>
