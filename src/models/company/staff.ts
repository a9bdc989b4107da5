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
