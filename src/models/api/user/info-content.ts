import { flag, integer, record, text, type ValueOf } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { StaffRole } from '#/models/company/staff-role'
import { WXShare } from '#/models/company/wx-share'
import { RealNameStatus } from '#/models/values/real-name-status'

const System = record({ fileurl: text })

const User = record({
  unicode: text,
  nickname: text,
  turename: text,
  avatar: text,
  qrcode: text,
  mobile: text,
  storeid: integer,
  storename: text,
  switchstoreid: integer,
  masterstatus: coded(StaffRole),
})

const Company = record({
  companycode: text,
  companyname: text,
  shortname: text,
  companyaddress: text,
  logoimg: text,
  appstartimg: text,
  ordermodel: flag,
  ordermodelname: text,
  auntiemodel: flag,
  auntiemodelname: text,
  apptpl: integer,
  circlenum: integer,
  realnamestatus: coded(RealNameStatus),
  econtract: flag,
  econtract_left_count: integer,
  econtract_used_count: integer,
  perfectios: flag,
  wx_share: WXShare,
})

export const InfoResponseContent = record({ sysinfo: System, userinfo: User, companyinfo: Company })
export type InfoResponseContent = ValueOf<typeof InfoResponseContent>
