import type { StaffRole } from './staff-role'
import type { StaffStatus } from './statuses'

/** Who works for the company. */
export interface Staff {
  readonly unicode?: string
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
