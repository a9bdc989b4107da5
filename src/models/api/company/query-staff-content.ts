import { flag, integer, list, record, text, type ValueOf, withDefault } from '#/base/records/record'
import { coded, seconds } from '#/base/records/record-kinds'
import { StaffRole } from '#/models/company/staff-role'
import { StaffStatus } from '#/models/values/statuses'

/** `usertype` asks for service workers alone, or for all others. */
export const QueryStaffRequestContent = record({ keywords: text, usertype: flag })

const QueryStaffItem = record({
  unicode: withDefault(text, ''),
  truename: text,
  mobile: text,
  storeid: integer,
  storename: text,
  logintime: seconds,
  createtime: seconds,
  status: coded(StaffStatus),
  masterstatus: coded(StaffRole),
  ayinum: integer,
  ayiusecount: integer,
  customernum: integer,
  customerusecount: integer,
  bindweixin: flag,
})
export type QueryStaffItem = ValueOf<typeof QueryStaffItem>

export const QueryStaffResponseContent = record({ list: list(QueryStaffItem) })
