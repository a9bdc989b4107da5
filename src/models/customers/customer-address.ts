import type { Place } from '#/models/places/location-info'

/** Where a customer is served. One that is not saved yet has no `addressId`. */
export interface Address extends Place {
  readonly customerId: string
  readonly addressId?: number
  readonly isDefault?: boolean
  readonly contactName?: string
  /** As it is shown, which may be with stars. */
  readonly contactMobile?: string
}
