import type { QueryStaffItem } from '#/models/api/company/query-staff-content'
import type { StaffStatus } from '#/models/values/statuses'
import type { StaffRole } from './staff-role'

/** Who works for the company. */
export interface Staff {
  /** Empty where the service names none: such a member is listed, but cannot be opened or picked. */
  readonly unicode: string
  readonly name?: string
  readonly pinyin?: string
  readonly mobile?: string
  readonly storeId?: number
  readonly storeName?: string
  readonly loginTime?: Date
  readonly status?: StaffStatus
  readonly role?: StaffRole
  /** How many phone numbers of aunties they may look at, and how many they have. */
  readonly auntiePhoneMaximum?: number
  readonly auntiePhoneViewed?: number
  readonly customerPhoneMaximum?: number
  readonly customerPhoneViewed?: number
  readonly isBindingWX?: boolean
}

export function staffFrom(row: QueryStaffItem): Staff {
  return {
    unicode: row.unicode,
    name: row.truename,
    mobile: row.mobile,
    storeId: row.storeid,
    storeName: row.storename,
    loginTime: row.logintime,
    status: row.status,
    role: row.masterstatus,
    auntiePhoneMaximum: row.ayinum,
    auntiePhoneViewed: row.ayiusecount,
    customerPhoneMaximum: row.customernum,
    customerPhoneViewed: row.customerusecount,
    isBindingWX: row.bindweixin ?? false,
  }
}
