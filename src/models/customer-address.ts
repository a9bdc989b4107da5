/** Where a customer is served. One that is not saved yet has no `addressId`. */
export interface Address {
  readonly customerId?: string
  readonly addressId?: number
  readonly provinceId?: number
  readonly cityId?: number
  readonly districtId?: number
  readonly address?: string
  readonly longitude?: number
  readonly latitude?: number
  readonly isDefault?: boolean
  readonly contactName?: string
  /** As it is shown, which may be with stars. */
  readonly contactMobile?: string
  /** The number to call, once the service has given it. */
  readonly phone?: string
}
