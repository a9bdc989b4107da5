import type { CustomerStatus, UrgentStatus } from '#/models/values/statuses'
import type { CustomerReference } from './customer-reference'
import type { CustomerTag } from './customer-tag'

/** Who looks for an auntie. Often no more than `unicode` and `name` is known. */
export interface Customer {
  readonly unicode: string
  /** The customer's number within the company. */
  readonly code?: string
  readonly name?: string
  /** As they are shown, which may be with stars. */
  readonly mobile?: string
  readonly emergencyMobile?: string
  readonly reference?: CustomerReference
  readonly status?: CustomerStatus
  /** What the customer asks for. */
  readonly jobNames?: readonly string[]
  readonly tags?: readonly CustomerTag[]
  readonly address?: string
  readonly remark?: string
  /** Who looks after the customer. */
  readonly staffName?: string
  readonly lastUpdateTime?: Date
  readonly urgent?: UrgentStatus
}
