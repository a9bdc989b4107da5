import type { AuntieStatus, UrgentStatus } from '#/models/values/statuses'

/** A worker who is placed with customers. Often no more than `unicode` and `name` is known of her. */
export interface Auntie {
  readonly unicode: string
  /** Her number within the company. */
  readonly code?: string
  readonly name?: string
  /** As they are shown, which may be with stars. */
  readonly mobile?: string
  readonly emergencyMobile?: string
  readonly cardId?: string
  /** Where her photo is stored, and the address that shows it. */
  readonly avatar?: string
  readonly avatarShow?: string
  readonly jobs?: readonly string[]
  /** Years. */
  readonly experience?: number
  readonly introduce?: string
  /** Of her identity card. */
  readonly cardProvinceName?: string
  readonly age?: number
  readonly status?: AuntieStatus
  readonly updateTime?: Date
  readonly createTime?: Date
  readonly favorite?: boolean
  readonly urgent?: UrgentStatus
  readonly blackReason?: string
  /** Who entered her. */
  readonly staffName?: string
}
